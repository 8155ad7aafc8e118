import { useEffect } from 'react';
import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import type { SuggestionRow } from './suggestions';

type Search = { term: string; suggestions: SuggestionRow[]; projectId?: string; fromSection?: string };

const typeOf = ({ whiteModeSuggest, entity }: SuggestionRow): string => {
  if (whiteModeSuggest) return 'describe_by_my_own';
  if (entity?.kind === 'service') return 'service';
  return entity?.kind === 'profile' ? 'prep' : 'unknown';
};

/** Reports what the customer searches for, finds and chooses. */
export function useAnalytics({ term, suggestions, projectId, fromSection }: Search) {
  const report = usePersistCallback((name: string, fields?: object) =>
    registerEvent(name, {
      search_query_text: term,
      search_query_length: term.length,
      search_suggests_count: suggestions.length,
      search_with_preps: false,
      from_section: fromSection,
      ...fields,
    }),
  );
  const reportList = usePersistCallback((rows: SuggestionRow[], zId?: string) => {
    if (rows.length > 0 || term) report('service_search_suggests_shown', { search_z_id: zId });
  });
  useEffect(() => reportList(suggestions, projectId), [reportList, suggestions, projectId]);

  return {
    onSuggestionSelected: usePersistCallback(
      ({ positionInList, suggest }: { positionInList: number; suggest: SuggestionRow }) =>
        report('service_search_suggest_selected', {
          search_suggest_text: suggest.text,
          search_suggest_position: positionInList,
          search_suggest_type: typeOf(suggest),
          search_z_id: suggest.entity?.project?.[0],
        }),
    ),
    onSearchCleared: usePersistCallback(() => report('service_search_cleared')),
    onSearchKeyboardButtonPressed: usePersistCallback(() =>
      report('service_search_find_button_clicked', { search_z_id: projectId }),
    ),
  };
}
