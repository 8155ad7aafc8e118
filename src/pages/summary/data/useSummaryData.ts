import { CancelledError, isCancelledError, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useBool } from '@core/hooks';
import { logger } from '@core/logger';
import { capitalize } from '@core/russian';
import { saveClosedSessions } from '@features/wizard';
import { type SummaryQuery, type SummaryQueryVariables, useSummaryQuery } from '../api/Summary.generated';
import type { PublishOrderError, SummaryBlock, SummaryEvent, SummaryValidationError } from './summary';
import { QUERY_KEY, type SummaryKey, useCachedSummaryData } from './useCachedSummaryData';

export type UpdateSummary = (variables: SummaryQueryVariables) => Promise<SummaryQuery | undefined>;

export type SummaryData = {
  /** Undefined until the first response. */
  editingEnabled: boolean | undefined;
  title: string;
  blocks: readonly SummaryBlock[];
  sessionId: string | undefined;
  pserviceId: string | undefined;
  domain: WizardDomainsEnum | undefined;
  chosenProfileId: string | undefined;
  orderButtonState: string;
  errors: readonly SummaryValidationError[];
  publishOrderErrors: readonly PublishOrderError[];
  events: readonly SummaryEvent[];
  /** The reason why an order can't be edited. */
  editingDisabledErrorText: string | undefined;
  isLoading: boolean;
  isFetching: boolean;
  unknownErrorOccured: boolean;
  /** Missing answers are highlighted. */
  errorsShown: boolean;
  onShowErrors: () => void;
  onHideErrors: () => void;
  queryKey: SummaryKey;
  /** Fetches the summary, which nothing else does. A new call replaces one that is still running. */
  updateSummary: UpdateSummary;
  updateTitleInCache: (title: string) => void;
};

const none: readonly never[] = [];

function useUpdates(queryKey: SummaryKey) {
  const queryClient = useQueryClient();
  const lastCall = useRef(0);

  const updateSummary: UpdateSummary = useCallback(
    async (variables) => {
      const call = (lastCall.current += 1);
      const log = { tags: ['#summary'], event: { action: 'updateSummary' }, msgData: variables };
      // The running request has different variables, such as a draft's session.
      void queryClient.cancelQueries({ queryKey, exact: true }, { silent: true, revert: false });
      try {
        const answer = await queryClient.fetchQuery({
          queryKey,
          // Doesn't pass the query's signal, which would cancel the request when the screen closes.
          queryFn: async () => {
            // The server may lack answers if the connection broke or the customer was signed out.
            const known = queryClient.getQueryData<SummaryQuery>(queryKey)?.summaryVoverO?.options;
            const sessionId = variables.input.sessionId ?? known?.sessionId;
            if (sessionId) await saveClosedSessions(queryClient, sessionId);
            // Once they are saved, the questionnaire asks for the summary itself.
            if (call !== lastCall.current) throw new CancelledError();
            const found = await useSummaryQuery.fetcher(variables)();
            if (!found.summaryVoverO?.options) throw new Error('The summary has no options');
            return found;
          },
          staleTime: 0,
          // A retry would use the function of the components that read the summary, and they have none.
          retry: false,
        });
        if (call !== lastCall.current) return undefined;
        if (!answer.summaryVoverO?.options?.sessionId) logger.warn(log, 'sessionId is missing');
        return answer;
      } catch (error) {
        if (call === lastCall.current && !isCancelledError(error))
          logger.error({ ...log, error }, 'Update summary failure');
        return undefined;
      }
    },
    [queryClient, queryKey],
  );

  const updateTitleInCache = useCallback(
    (title: string) =>
      void queryClient.setQueryData<SummaryQuery>(queryKey, (answer) =>
        answer?.summaryVoverO
          ? { summaryVoverO: { ...answer.summaryVoverO, title: capitalize(title) } }
          : undefined,
      ),
    [queryClient, queryKey],
  );
  return { updateSummary, updateTitleInCache };
}

type Options = {
  /**
   * The order's ID. For a new order, the ID of its screen, so that another new order starts from scratch while the
   * first one closes.
   */
  extraQueryKey: string;
  /** Deletes the summary from the cache when its screen closes. */
  isNew?: boolean;
  /** The title until the server provides one. */
  initialTerm?: string | null;
  /**
   * A response that arrives while the screen is opening would make the animation stutter, so it is only rendered
   * afterwards.
   */
  hasOpened: boolean;
};

/** The summary shown on one screen. */
export function useSummaryData({
  extraQueryKey,
  isNew = false,
  initialTerm,
  hasOpened,
}: Options): SummaryData {
  const queryClient = useQueryClient();
  const queryKey: SummaryKey = useMemo(() => [QUERY_KEY, extraQueryKey], [extraQueryKey]);
  const { data, isLoading, isFetching, isError } = useCachedSummaryData({
    extraQueryKey,
    options: { notifyOnChangeProps: hasOpened ? 'all' : [] },
  });
  const [errorsShown, onShowErrors, onHideErrors] = useBool(false);
  const updates = useUpdates(queryKey);

  useEffect(
    () => () => {
      if (isNew) queryClient.removeQueries({ queryKey, exact: true });
    },
    [queryClient, queryKey, isNew],
  );

  const summary = data?.summaryVoverO;
  const options = summary?.options;
  return {
    editingEnabled: summary?.editingEnabled ?? undefined,
    title: (summary ? summary.title : initialTerm) ?? '',
    blocks: summary?.blocks ?? none,
    sessionId: options?.sessionId ?? undefined,
    pserviceId: options?.pserviceId ?? undefined,
    domain: options?.domain ?? undefined,
    chosenProfileId: options?.chosenProfileId || undefined,
    orderButtonState: options?.orderButtonState ?? 'HAS_VALIDATION_ERRORS',
    errors: summary?.validationErrors ?? none,
    publishOrderErrors: summary?.publishOrderErrors ?? none,
    events: summary?.events ?? none,
    editingDisabledErrorText: summary?.texts?.restrictionOfOrderEditing || undefined,
    isLoading,
    isFetching,
    unknownErrorOccured: isError,
    errorsShown,
    onShowErrors,
    onHideErrors,
    queryKey,
    ...updates,
  };
}
