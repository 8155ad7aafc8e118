import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useWizardListingFiltersSessionIdQuery as useSessionQuery } from '@features/wizard';
import { useFocusEffect } from '@libs/navigation';

/** The questionnaire session that filters the listing. It is checked whenever the listing becomes visible. */
export function useFiltersSession(serviceId: string) {
  const queryClient = useQueryClient();
  const current = { input: { serviceId } };
  const { data: sessionId, refetch } = useSessionQuery(current, {
    enabled: false,
    select: (answer) => answer.wizardListingFiltersVoverO?.options?.sessionId ?? undefined,
    notifyOnChangeProps: ['data'],
  });
  const [isLost, setIsLost] = useState(false);

  /** Resolves to whether the listing has received the requested session. */
  const fetchSession = usePersistCallback(async ({ forceNew }: { forceNew: boolean }): Promise<boolean> => {
    const readId = () =>
      queryClient.getQueryData(useSessionQuery.getKey(current))?.wizardListingFiltersVoverO?.options
        ?.sessionId ?? undefined;
    const asked = readId();
    const variables = { input: { serviceId, sessionId: asked, forceNew } };
    const answer = await queryClient
      .fetchQuery({
        queryKey: useSessionQuery.getKey(variables),
        queryFn: useSessionQuery.fetcher(variables),
      })
      .catch(() => undefined); // the cache reports it
    const id = answer?.wizardListingFiltersVoverO?.options?.sessionId;
    setIsLost(!id && !readId());
    // If another session has started in the meantime, that one is used.
    if (!id || readId() !== asked) return false;
    queryClient.setQueryData(useSessionQuery.getKey(current), answer);
    // The server has just confirmed this session, so it needn't be checked again now that it is shown.
    const check = { input: { serviceId, sessionId: id, forceNew: false } };
    queryClient.setQueryData(useSessionQuery.getKey(check), answer);
    return !forceNew || id !== asked;
  });
  useFocusEffect(
    useCallback(() => {
      // Also runs when the service or session changes.
      if (serviceId || sessionId) void fetchSession({ forceNew: false });
    }, [serviceId, sessionId, fetchSession]),
  );
  /** Finds the server's current session for the service. Always returns, even after a failure. */
  const findSession = usePersistCallback(async () => (await refetch()).data);
  return { sessionId, isLost, fetchSession, findSession };
}
