import { type GetProfileServicesQuery, useGetProfileServicesQuery } from './api/GetProfileServices.generated';
import { PROFILE_STALE_TIME } from './profileQuery';

export const selectProfileServices = ({ profiles }: GetProfileServicesQuery) =>
  (profiles?.[0]?.pservices ?? []).flatMap((service) => service ?? []);

export const useProfilesServices = (profileId = '') =>
  useGetProfileServicesQuery(
    { profileId },
    { staleTime: PROFILE_STALE_TIME, select: selectProfileServices, enabled: Boolean(profileId) },
  );
