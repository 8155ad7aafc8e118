import type { GetProfileQueryVariables } from './api/GetProfile.generated';

/** Whose profile, and where the customer meets it. */
export type ProfileRequest = {
  profileId: string;
  orderId?: string;
  wizardSessionId?: string;
  geoCityId?: string;
};

/** With a questionnaire's session the profile is seen within an order that is being made. */
const getPageType = (wizardSessionId?: string) => (wizardSessionId ? 'order.seamless' : 'profile.index');

/** Whoever wants anything of the whole profile asks like this, so that all share one cached answer. */
export const fullProfileVariables = ({
  profileId,
  orderId,
  wizardSessionId,
  geoCityId = '',
}: ProfileRequest): GetProfileQueryVariables => ({
  profileId,
  seamlessOrderId: orderId ? Number(orderId) : undefined,
  pageType: getPageType(wizardSessionId),
  geoCityId,
  wizardSessionId,
  filters: { sort: 'SEAMLESS' },
});

export const PROFILE_STALE_TIME = 5 * 60_000;
