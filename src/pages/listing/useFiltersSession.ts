import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useWizardListingFiltersSessionIdQuery as useSessionQuery } from '@features/wizard';
import { useFocusEffect } from '@libs/navigation';

/** The questionnaire session whose answers narrow the listing. It is checked whenever the listing comes into view. */
export function useFiltersSession(serviceId: string) {
  const queryClient = useQueryClient();
  const current = { input: { serviceId } };
  const { data: sessionId, refetch } = useSessionQuery(current, {
    enabled: false,
    select: (answer) => answer.wizardListingFiltersVoverO?.options?.sessionId ?? undefined,
    notifyOnChangeProps: ['data'],
  });
  const [isLost, setIsLost] = useState(false);

  /** Tells whether the listing has got the session that it asked for. */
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
    // Another one may have begun meanwhile: that counts.
    if (!id || readId() !== asked) return false;
    queryClient.setQueryData(useSessionQuery.getKey(current), answer);
    return !forceNew || id !== asked;
  });
  useFocusEffect(
    useCallback(() => {
      // Also when another service or session is shown.
      if (serviceId || sessionId) void fetchSession({ forceNew: false });
    }, [serviceId, sessionId, fetchSession]),
  );
  /** Asks which session the server holds for the service; whatever happens, there is an answer. */
  const findSession = usePersistCallback(async () => (await refetch()).data);
  return { sessionId, isLost, fetchSession, findSession };
}
