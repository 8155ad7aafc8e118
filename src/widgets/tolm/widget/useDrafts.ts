import { useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useMount } from '@core/hooks';
import { type AbandonedUserWizardSessionsQuery, useAbandonedUserWizardSessionsQuery } from '@features/wizard';

/** An unfinished questionnaire. */
export type Draft = { pserviceId: string; title: string; sessionId: string };
/** Keyed by service. */
export type DraftsMap = ReadonlyMap<string, Draft>;

const variables = { maxCountBlocks: 10 };
const none: Draft[] = [];

const selectDrafts = (answer: AbandonedUserWizardSessionsQuery): Draft[] =>
  (answer.abandonedUserWizardSessions?.subBlocks ?? []).flatMap((draft) =>
    draft?.sessionId
      ? [{ pserviceId: draft.pserviceId ?? '', title: draft.title ?? '', sessionId: draft.sessionId }]
      : [],
  );

/** Drafts are requested once, and again by the next component after this one has unmounted. */
export function useDrafts(enabled: boolean): { drafts: Draft[]; draftsMap: DraftsMap } {
  const cache = useQueryClient();
  const { data = none } = useAbandonedUserWizardSessionsQuery(variables, {
    enabled,
    staleTime: Infinity,
    gcTime: Infinity,
    select: selectDrafts,
  });
  useMount(
    () => () =>
      void cache.invalidateQueries({ queryKey: useAbandonedUserWizardSessionsQuery.getKey(variables) }),
  );
  const drafts = enabled ? data : none;
  const draftsMap = useMemo(() => new Map(drafts.map((draft) => [draft.pserviceId, draft])), [drafts]);
  return { drafts, draftsMap };
}
