import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useDebounce, useMount, usePersistCallback } from '@core/hooks';
import { useWizardDatasourceQuery, type WizardDatasourceQuery } from '../../api/WizardDatasource.generated';
import type { AnswerChoice } from '../../model';

const TYPING_PAUSE = 300;
const FRESH_FOR = 5 * 60_000;

export type DatasourceItem = NonNullable<WizardDatasourceQuery['wizardDatasource']>[number];
export type Suggestion = DatasourceItem & { text: string };

/** The kit's list requires a text in each item, but the rows here use the label. */
const toSuggestions = ({ wizardDatasource }: WizardDatasourceQuery): Suggestion[] =>
  (wizardDatasource ?? []).map((item) => ({ text: item.id, ...item }));

type Search = {
  term: string;
  values: readonly AnswerChoice[];
  /** Longer texts have no results. */
  maxTextLengthOnSourceSuggest?: number | null;
  datasource: string | null;
  sessionId: string;
};

/** The server's results for the typed text. */
export function useSuggestions({
  term,
  values,
  maxTextLengthOnSourceSuggest: limit,
  datasource,
  sessionId,
}: Search) {
  const typed = useDebounce(term, TYPING_PAUSE);
  const query = term && typed;
  const isOn = Boolean(datasource) && query !== '' && (!limit || query.length <= limit);
  const {
    data = [],
    isFetching,
    isSuccess,
    isPlaceholderData,
  } = useWizardDatasourceQuery(
    { answers: values, name: datasource ?? '', sessionId, query },
    { enabled: isOn, select: toSuggestions, staleTime: FRESH_FOR, placeholderData: keepPreviousData },
  );
  // Only a successful search changes this. Otherwise, the message would flicker while the customer types.
  const [wasNothingFound, setNothingFound] = useState(false);
  const hasResult = isOn && isSuccess && !isPlaceholderData;
  const isNothingFound = term !== '' && (hasResult ? data.length === 0 : wasNothingFound);
  if (isNothingFound !== wasNothingFound) setNothingFound(isNothingFound);
  return { suggestions: isOn ? data : [], isNothingFound, isFetching };
}

/** What the server suggests without a search. */
export function useSuggestionsTags({
  values,
  tagsDatasource,
  sessionId,
}: Pick<Search, 'values' | 'sessionId'> & { tagsDatasource: string | null }): readonly DatasourceItem[] {
  const queryClient = useQueryClient();
  const variables = { answers: values, name: tagsDatasource ?? '', sessionId };
  const { data } = useWizardDatasourceQuery(variables, {
    enabled: Boolean(tagsDatasource),
    placeholderData: keepPreviousData,
  });
  const forget = usePersistCallback(() =>
    queryClient.removeQueries({ queryKey: useWizardDatasourceQuery.getKey(variables) }),
  );
  useMount(() => forget);
  return data?.wizardDatasource ?? [];
}
