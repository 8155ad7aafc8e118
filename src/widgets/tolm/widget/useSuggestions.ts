import { useMemo } from 'react';
import { useDebouncedCallback, useDeferredTrue, useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import type { GeoCityInfo } from '@entities/geo';
import type { ChosenSpec } from '@entities/profile';
import type { TolmKind } from '../tolm';
import { nothingFound, useFetchTolmData } from '../useFetchTolmData';
import { composeSuggestions } from './suggestions';
import { useAllProfilesAvatars } from './useAllProfilesAvatars';
import { useProfileServicesSuggests } from './useProfileServicesSuggests';
import { useSuggestionsHaveBeenShown } from './useSuggestionsHaveBeenShown';

/** How many milliseconds to wait after the last letter before searching. */
const TYPING_PAUSE = 100;
/** How many milliseconds the old rows stay visible while the next ones load. */
const PATIENCE = 2000;

const everybody: TolmKind[] = ['profile', 'service'];
const onlyServices: TolmKind[] = ['service'];

function handleErrorTolmQuery(error: unknown): void {
  if (!isUselessError(error)) logger.error({ tags: ['#tolm'], error }, 'Received tolmQuery error');
}

type Search = {
  text: string;
  city?: GeoCityInfo;
  projectId?: string;
  chosenSpec?: ChosenSpec;
  needWhiteModeSuggest?: boolean;
  showSuggestionsAtStart: boolean;
};

/** The rows for a text that is being typed. */
export function useSuggestions({
  text,
  city,
  projectId,
  chosenSpec,
  needWhiteModeSuggest,
  showSuggestionsAtStart,
}: Search) {
  const {
    fetchTolmData,
    tolmData: lastFound,
    isFetching,
    hasFailed,
  } = useFetchTolmData({
    city,
    projectId,
    onError: handleErrorTolmQuery,
    kinds: chosenSpec ? onlyServices : everybody,
  });
  const tolmData = hasFailed ? nothingFound : lastFound; // the former rows don't match this text
  const search = () => void fetchTolmData(text);
  // This searches for the field's text at that time, so it can't bring back a text that has been deleted.
  const searchLater = useDebouncedCallback(search, TYPING_PAUSE);
  useMount(() => {
    if (showSuggestionsAtStart) searchLater();
  });

  const suggestionsHaveBeenShown = useSuggestionsHaveBeenShown({
    searchTerm: text,
    hasChosenSpec: Boolean(chosenSpec),
    suggestionsHaveBeenLoadedAtStart: showSuggestionsAtStart && tolmData.service.length > 0,
  });
  const profileAvatars = useAllProfilesAvatars(tolmData.profile.flatMap(({ entity }) => entity?.id ?? []));
  const ownServices = useProfileServicesSuggests(chosenSpec?.id);
  const rows = useMemo(
    () =>
      composeSuggestions({
        tolmData,
        inputValue: text,
        chosenSpecId: chosenSpec?.id,
        profileServicesSuggests: ownServices.data,
        suggestionsHaveBeenShown,
        profileAvatars,
        needWhiteModeSuggest,
      }),
    [
      tolmData,
      text,
      chosenSpec?.id,
      ownServices.data,
      suggestionsHaveBeenShown,
      profileAvatars,
      needWhiteModeSuggest,
    ],
  );
  // Before the customer types, the list shows what the chosen specialist offers.
  const source = chosenSpec && !text ? ownServices : { isFetching, hasFailed, retry: search };
  const loading = useDeferredTrue(source.isFetching, {
    ms: PATIENCE,
    skipDeferred: rows.length === 0,
  });
  return {
    rows,
    loading,
    suggestionsHaveBeenShown,
    /** Set if the rows could not be loaded. */
    failure: source.hasFailed ? { isTrying: source.isFetching, onPress: source.retry } : undefined,
    /** The first letter is searched for immediately, and longer texts when the customer stops typing. */
    onTextChanged: (newText: string) => {
      if (newText.length > 1) searchLater();
      else void fetchTolmData(newText);
    },
  };
}
