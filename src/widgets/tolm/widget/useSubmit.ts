import { useRef, useState } from 'react';
import { useMount } from '@core/hooks';
import { takeTurns } from '@core/takeTurns';
import type { TolmSuggest } from '../tolm';
import type { useCheckForbiddenServices } from '../useCheckForbiddenServices';
import type { useGetSuggestByTerm } from '../useFetchTolmData';
import type { SuggestionRow } from './suggestions';

type Questions = Pick<ReturnType<typeof useCheckForbiddenServices>, 'getIsForbiddenService'> &
  ReturnType<typeof useGetSuggestByTerm>;

/**
 * Converts a finished text into a service or the customer's own words. A specialist's name doesn't count as a
 * match.
 */
function readMatch(text: string, match: TolmSuggest | null | undefined): SuggestionRow | undefined {
  if (!match) return { whiteModeSuggest: true, text, inputValue: text };
  return match.entity?.kind === 'service' ? { ...match, text: '' } : undefined;
}

/**
 * Finds out what a finished text means. The result is ignored if the customer continues typing, chooses a row or
 * leaves.
 */
export function useSubmit(
  { getIsForbiddenService, getSuggestByTerm }: Questions,
  onFound: (suggestion: SuggestionRow) => void,
) {
  const wanted = useRef<string>(undefined);
  const [inTurn] = useState(takeTurns);
  const forget = () => {
    wanted.current = undefined;
  };
  useMount(() => forget);

  async function look(text: string): Promise<void> {
    if (wanted.current !== text) return;
    try {
      const [{ isForbiddenService }, match] = await Promise.all([
        getIsForbiddenService(text),
        getSuggestByTerm(text),
      ]);
      const found = isForbiddenService ? undefined : readMatch(text, match);
      if (found && wanted.current === text) onFound(found);
    } catch {
      // The cache has logged it, or said that there is no network.
    }
    if (wanted.current === text) forget();
  }
  const submit = (text: string) => {
    if (wanted.current === text) return;
    wanted.current = text;
    void inTurn(() => look(text));
  };
  return { submit, forget };
}
