import type { Answer, Question, QuestionType, WizardError } from '../model';
import type { WizardActions } from '../player/wizardData';

/** The props that every question's widget receives in addition to its question's fields. */
export type QuestionWidgetProps = Pick<
  WizardActions,
  'analyticsAction' | 'changeAnswers' | 'presubmitAction' | 'submitAction' | 'setErrors' | 'holdField'
> & {
  /** Call it when an input in the widget is focused. Clears the slide's errors. */
  onFocus: () => void;
  id: number;
  sessionId: string;
  /** Only those of this question. */
  errors: readonly WizardError[];
  values: readonly Answer[];
};

/** The props of the widget for one type of question. */
export type WidgetOf<Type extends QuestionType> = QuestionWidgetProps & Extract<Question, { type: Type }>;

/** The spacing between the parts of a question. */
export const grid = { input: 8, checkboxRadio: 12, text: 8, bottomSheetHeaderTop: 8, header: 28 } as const;

/** The props of each row in a list of options. Their texts are aligned with the slide's title. */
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
