import type { GetProfileQueryVariables } from './api/GetProfile.generated';

/** Whose profile to load, and where the customer opened it. */
export type ProfileRequest = {
  profileId: string;
  orderId?: string;
  wizardSessionId?: string;
  geoCityId?: string;
};

/** With a questionnaire session, the profile is shown as part of creating an order. */
const getPageType = (wizardSessionId?: string) => (wizardSessionId ? 'order.seamless' : 'profile.index');

/** Use these variables for anything from the full profile, so that all requests share one cached response. */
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
