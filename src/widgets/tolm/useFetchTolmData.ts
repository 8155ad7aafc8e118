import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { GeoCityInfo } from '@entities/geo';
import { useTolmQuery } from './api/Tolm.generated';
import { useTolmFullSuggestsQuery } from './api/TolmFullSuggests.generated';
import {
  createTolmVariablesForFullSuggests,
  createTolmVariablesForService,
  getFirstSuggest,
  type TolmKind,
  tolmSelector,
  type TolmSuggest,
} from './tolm';

/** Results are cached for an hour. */
const HOUR = 60 * 60 * 1000;
const cached = { staleTime: HOUR, gcTime: HOUR };

export type TolmData = Record<TolmKind, TolmSuggest[]>;
export const nothingFound: TolmData = { profile: [], service: [] };

type Place = { city?: Pick<GeoCityInfo, 'id'> | null; projectId?: string | null };

/** Suggestions for the typed text. A response is ignored if a later text has been requested. */
export function useFetchTolmData({
  city,
  projectId,
  kinds,
  onError,
}: Place & { kinds: readonly TolmKind[]; onError?: (error: unknown) => void }) {
  const client = useQueryClient();
  const [tolmData, setTolmData] = useState(nothingFound);
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const lastCall = useRef(0);

  const fetchKind = (query: string, kind: TolmKind) => {
    const variables = createTolmVariablesForService({ query, city, projectId, kind });
    return client.fetchQuery({
      queryKey: useTolmQuery.getKey(variables),
      queryFn: useTolmQuery.fetcher(variables),
      ...cached,
    });
  };
  const fetchTolmData = usePersistCallback(async (query: string): Promise<void> => {
    const call = (lastCall.current += 1);
    const isLast = () => call === lastCall.current;
    setIsFetching(true);
    try {
      const found = await Promise.all(
        kinds.map(async (kind) => [kind, tolmSelector(await fetchKind(query, kind))] as const),
      );
      if (!isLast()) return;
      setTolmData({ ...nothingFound, ...Object.fromEntries(found) });
      setHasFailed(false);
    } catch (error) {
      if (!isLast()) return;
      setHasFailed(true);
      onError?.(error);
    } finally {
      if (isLast()) setIsFetching(false);
    }
  });
  return { fetchTolmData, tolmData, isFetching, hasFailed };
}

/** The best match for a finished text: a service, or else a specialist, or else null. */
export function useGetSuggestByTerm({ city, projectId }: Place) {
  const client = useQueryClient();
  const isAsking = useRef(false);
  const getSuggestByTerm = usePersistCallback(
    async (query: string): Promise<TolmSuggest | null | undefined> => {
      if (isAsking.current) return undefined;
      isAsking.current = true;
      const variables = createTolmVariablesForFullSuggests({
        city,
        projectId,
        query,
        size: 1,
        mode: 'multisearch',
      });
      try {
        const { services, profiles } = await client.fetchQuery({
          queryKey: useTolmFullSuggestsQuery.getKey(variables),
          queryFn: useTolmFullSuggestsQuery.fetcher(variables),
          ...cached,
        });
        return getFirstSuggest(services?.hits?.[0]) ?? getFirstSuggest(profiles?.hits?.[0]);
      } catch {
        return null; // the query reports its failures itself
      } finally {
        isAsking.current = false;
      }
    },
  );
  return { getSuggestByTerm };
}
