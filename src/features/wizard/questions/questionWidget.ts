import type { Answer, Question, QuestionType, WizardError } from '../model';
import type { WizardActions } from '../player/wizardData';

/** What every question's widget gets beside the fields of its question. */
export type QuestionWidgetProps = Pick<
  WizardActions,
  'analyticsAction' | 'changeAnswers' | 'presubmitAction' | 'submitAction' | 'setErrors' | 'holdField'
> & {
  /** An input of the widget takes the focus: what was wrong on the slide is forgotten. */
  onFocus: () => void;
  id: number;
  sessionId: string;
  /** Those of this question only. */
  errors: readonly WizardError[];
  values: readonly Answer[];
};

/** The props of the widget for one kind of question. */
export type WidgetOf<Type extends QuestionType> = QuestionWidgetProps & Extract<Question, { type: Type }>;

/** Distances between the parts of a question. */
export const grid = { input: 8, checkboxRadio: 12, text: 8, bottomSheetHeaderTop: 8, header: 28 } as const;

/** For each row in a list of options. Their texts stand under the slide's title. */
export const optionRow = {
  fullWidth: true,
  labelPosition: 'start',
  labelStyle: { paddingHorizontal: grid.text, paddingVertical: 16 },
} as const;

/** The same for days, which have no second line. */
export const dayRow = {
  ...optionRow,
  labelStyle: { paddingHorizontal: grid.text, paddingVertical: grid.checkboxRadio },
} as const;
