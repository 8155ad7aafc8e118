import type { ListingProfilesBeforeOrderQueryVariables } from '@entities/profile';

type Asked = {
  /** Of the filters. */
  sessionId: string | undefined;
  serviceId: string;
  projectId: string | undefined;
  cityId: string | undefined;
};

/** Who offers a service, as the answers of a filters session leave them. */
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
