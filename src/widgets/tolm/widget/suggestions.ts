// The rows of the list under the search field, and its heading.
import { MAX_HITS_COUNT, type TolmEntity, type TolmSuggest } from '../tolm';
import type { TolmData } from '../useFetchTolmData';

export type SuggestionRow = Omit<TolmSuggest, 'entity'> & {
  /** Missing for the customer's own words. */
  entity?: TolmEntity & { avatar?: string };
  /** The customer's own words, exactly as typed. */
  inputValue?: string;
  description?: string;
};

type Composition = {
  tolmData: TolmData;
  inputValue: string;
  chosenSpecId?: string;
  profileServicesSuggests: SuggestionRow[];
  suggestionsHaveBeenShown: boolean;
  profileAvatars: Readonly<Record<string, string>>;
  needWhiteModeSuggest?: boolean;
};

const inOwnWords = (inputValue: string): SuggestionRow => ({
  whiteModeSuggest: true,
  text: `«${inputValue}...»`,
  inputValue,
  description: 'Описать задачу своими словами',
});

/** Services come first, then the customer's own words, then specialists, up to the maximum. */
export function composeSuggestions({
  tolmData,
  inputValue,
  chosenSpecId,
  profileServicesSuggests,
  suggestionsHaveBeenShown,
  profileAvatars,
  needWhiteModeSuggest = false,
}: Composition): SuggestionRow[] {
  if (!inputValue && chosenSpecId) return profileServicesSuggests.slice(0, MAX_HITS_COUNT);
  if (!suggestionsHaveBeenShown) return [];
  const ownWords = needWhiteModeSuggest && inputValue ? [inOwnWords(inputValue)] : [];
  const profiles = tolmData.profile.map((row): SuggestionRow => ({
    ...row,
    entity: row.entity && { ...row.entity, avatar: profileAvatars[row.entity.id] },
  }));
  const services = tolmData.service.slice(0, MAX_HITS_COUNT - ownWords.length);
  return [...services, ...ownWords, ...profiles].slice(0, MAX_HITS_COUNT);
}

type ListState = {
  chosenSpecId?: string;
  inputValue: string;
  suggestionsCount: number;
  /** Whether to search for tutors, who teach subjects. */
  isTutors: boolean;
  suggestionsHaveBeenShown: boolean;
  loading: boolean;
  hasFailed: boolean;
  forbiddenServiceError: object | null;
};

export function getSuggestionsListTitle({
  chosenSpecId,
  inputValue,
  suggestionsCount,
  isTutors,
  suggestionsHaveBeenShown,
  loading,
  hasFailed,
  forbiddenServiceError,
}: ListState): string | undefined {
  const hasRows = suggestionsCount > 0;
  if (loading || hasFailed || forbiddenServiceError) return undefined;
  if (chosenSpecId && !inputValue) return 'Часто заказывают у этого велто';
  if (chosenSpecId) return hasRows ? 'Подходящие услуги' : undefined;
  if (isTutors) return 'Подходящие предметы';
  if (!hasRows) return undefined;
  if (inputValue) return 'Подходящие услуги или специалисты';
  return suggestionsHaveBeenShown ? 'Популярные запросы' : undefined;
}

/** A row that is also in the next list keeps its key, so that it doesn't fade in again. */
export const getRowKey = ({ entity, text }: SuggestionRow): string =>
  entity ? `${entity.kind} ${entity.id} ${text}` : 'own words';
