import { type AnswerChoice, answerFromVariant, bindAnswers } from '../../model';
import type { QuestionWidgetProps } from '../questionWidget';
import type { DatasourceItem } from './useSuggestions';

type Options = Pick<QuestionWidgetProps, 'id' | 'analyticsAction' | 'presubmitAction' | 'changeAnswers'> & {
  values: readonly AnswerChoice[];
  setTerm: (term: string) => void;
};

export function useHandlersForChangeData({
  id,
  values,
  analyticsAction,
  presubmitAction,
  changeAnswers,
  setTerm,
}: Options) {
  const save = (answers: readonly AnswerChoice[]) => presubmitAction(changeAnswers(bindAnswers(id, answers)));
  const without = (itemId: string) => values.filter((answer) => answer.id !== itemId);
  const choose = (item: DatasourceItem) => {
    setTerm('');
    save([answerFromVariant(item), ...without(item.id)]);
  };
  return {
    handleSelectSuggestion: (_itemKey: unknown, item: DatasourceItem) => {
      choose(item);
      analyticsAction({
        name: 'wizard_geo_suggest_clicked',
        geo_suggest_type: 'metro',
        wizard_answer_id: item.id,
        wizard_answer_value: item.label,
      });
    },
    handleSelectSuggestTag: (tag: DatasourceItem) => {
      // The tag remains visible until the server removes it.
      if (values.some((answer) => answer.id === tag.id)) return;
      choose(tag);
      analyticsAction({ name: 'wizard_geo_tag_clicked', wizard_tag: tag.label });
    },
    handleDeleteSelectedTag: (answerId: string) => save(without(answerId)),
  };
}
