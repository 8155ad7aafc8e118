import { keepPreviousData } from '@tanstack/react-query';
import { MILLISECONDS_IN_DAY } from '@core/dates';
import { useDebounce } from '@core/hooks';
import { useTolmQuery } from './api/Tolm.generated';
import { MAX_HITS_COUNT, type TolmTag } from './tolm';

const TYPING_PAUSE = 300;

/** Suggestions for continuing a title while it is being typed. */
export function useSuggestionsTags(term: string): TolmTag[] | undefined {
  const query = useDebounce(term, TYPING_PAUSE);
  const { data } = useTolmQuery(
    { query, mode: 'suggest', size: MAX_HITS_COUNT, conditions: { kind: ['service'], score: 2 } },
    { placeholderData: keepPreviousData, staleTime: MILLISECONDS_IN_DAY, gcTime: MILLISECONDS_IN_DAY },
  );
  return data?.tolm2?.tags ?? undefined;
}
