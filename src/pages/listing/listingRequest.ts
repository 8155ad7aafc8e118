import type { ListingProfilesBeforeOrderQueryVariables } from '@entities/profile';

type Asked = {
  /** The session of the filters. */
  sessionId: string | undefined;
  serviceId: string;
  projectId: string | undefined;
  cityId: string | undefined;
};

/** Requests the specialists for a service who match the answers in a filter session. */
export const listingRequest = ({
  sessionId,
  serviceId,
  projectId,
  cityId,
}: Asked): ListingProfilesBeforeOrderQueryVariables => ({
  wizardSessionId: sessionId,
  wizardInput: { wizardSession: sessionId, pserviceId: Number(serviceId), projectId, answers: [] },
  geoCityId: cityId ?? 'msk',
  pserviceId: Number(serviceId),
});
