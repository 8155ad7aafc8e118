import { useMemo } from 'react';
import { useDebouncedCallback, useDeferredTrue, useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import type { GeoCityInfo } from '@entities/geo';
import type { ChosenSpec } from '@entities/profile';
import type { TolmKind } from '../tolm';
import { useFetchTolmData } from '../useFetchTolmData';
import { composeSuggestions } from './suggestions';
import { useAllProfilesAvatars } from './useAllProfilesAvatars';
import { useProfileServicesSuggests } from './useProfileServicesSuggests';
import { useSuggestionsHaveBeenShown } from './useSuggestionsHaveBeenShown';

/** Milliseconds without typing before a search. */
const TYPING_PAUSE = 100;
/** Rows stay in sight so long while the next ones are on their way. */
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
  const { fetchTolmData, tolmData, isFetching, hasFailed } = useFetchTolmData({
    city,
    projectId,
    onError: handleErrorTolmQuery,
    kinds: chosenSpec ? onlyServices : everybody,
  });
  const search = () => void fetchTolmData(text);
  // It asks for what the field holds by then, so it can't bring back a text that is gone.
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
  const loading = useDeferredTrue(isFetching || ownServices.isFetching, {
    ms: PATIENCE,
    skipDeferred: rows.length === 0,
  });
  return {
    rows,
    loading,
    suggestionsHaveBeenShown,
    retry: hasFailed ? search : undefined,
    /** The first letter is searched for at once, a longer text when the typing pauses. */
    onTextChanged: (newText: string) => {
      if (newText.length > 1) searchLater();
      else void fetchTolmData(newText);
    },
  };
}
