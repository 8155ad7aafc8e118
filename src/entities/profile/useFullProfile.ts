import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useQueryCallbacks } from '@core/hooks';
import {
  type GetProfileQueryVariables,
  useGetProfileQuery as useUncheckedQuery,
} from './api/GetProfile.generated';
import { selectFullProfile } from './fullProfile';
import { fullProfileVariables, PROFILE_STALE_TIME, type ProfileRequest } from './profileQuery';

const { modifyQuery } = buildLocalEventContextHelpers();

/** Fails if the server doesn't know the specialist. */
export const useGetProfileQuery = modifyQuery(useUncheckedQuery, {
  processResult({ data }) {
    if (!data.vxf?.profile) throw new Error('No profile');
  },
});

const { getKey } = useGetProfileQuery;

type Rejection = {
  canRejectError?: boolean;
  onRejectError?: (error: unknown) => void;
};

/** Everything that a specialist's pages show. */
export function useFullProfile({ canRejectError, onRejectError, ...request }: ProfileRequest & Rejection) {
  const variables = fullProfileVariables(request);
  useQueryCallbacks(getKey(variables), {
    onError: canRejectError ? onRejectError : undefined,
  });
  return useGetProfileQuery(variables, {
    staleTime: PROFILE_STALE_TIME,
    select: selectFullProfile,
    // When the app starts, the customer's city may load after the specialist.
    placeholderData(previous, query) {
      const asked = query?.queryKey[1] as GetProfileQueryVariables | undefined;
      return asked?.profileId === request.profileId ? previous : undefined;
    },
  });
}
