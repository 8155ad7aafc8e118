import { type ComponentType, memo } from 'react';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  SpokenText,
  useStyleSheet,
} from '@libs/uikit-rn';
import { ERRORS_CHECK_TYPES, type Question as QuestionRecord, type QuestionType } from '../model';
import { useWizardData } from '../player/wizardData';
import { YandexGeoQuestion } from './address/YandexGeoQuestion';
import { Choice } from './choice/Choice';
import { DateTimeQuestion } from './date-time/DateTimeQuestion';
import { DateQuestion } from './date/DateQuestion';
import { FileQuestion } from './file/FileQuestion';
import { Info } from './Info';
import { NumberQuestion } from './number/NumberQuestion';
import { grid, type QuestionWidgetProps } from './questionWidget';
import { Schedule } from './schedule/Schedule';
import { Text } from './Text';

/** Types of questions that draw their own title. */
const QUESTION_TYPES_CAPABLE_OF_RENDERING_TITLE: ReadonlySet<string> = new Set(['DateTime']);
const QUESTION_TYPES_CANNOT_HAVE_TITLE: ReadonlySet<string> = new Set(['File']);

/** All others only shake if their answer is missing. */
const TYPES_WITH_WRITTEN_ERRORS: ReadonlySet<string> = new Set(['YandexGeo']);

/** Each receives its question's fields in addition to the common ones. */
const widgets: { readonly [Type in QuestionType]?: ComponentType<never> } = {
  Choice,
  Info,
  Text,
  Number: NumberQuestion,
  Date: DateQuestion,
  Schedule,
  DateTime: DateTimeQuestion,
  File: FileQuestion,
  YandexGeo: YandexGeoQuestion,
};

/** Whether an answer has added the question to the slide. */
export const isQuestionAsAdditional = (question: QuestionRecord): boolean =>
  Boolean(question.view && 'isAdditional' in question.view && question.view.isAdditional);

type Props = QuestionRecord & {
  titleNeedsMarginTop?: boolean;
  /** For questions that need the title's space during a search. */
  onChangeTitleVisibility?: (visible: boolean) => void;
};

/** A question with its title, shown by the widget for its type. */
export const Question = memo(function Question({ titleNeedsMarginTop = false, ...question }: Props) {
  const styles = useStyleSheet(sheet);
  const { type, id, title } = question;
  const { answersByQuestionId, actions, errors, settings } = useWizardData();
  const hasTitle =
    Boolean(title) &&
    !QUESTION_TYPES_CAPABLE_OF_RENDERING_TITLE.has(type) &&
    !QUESTION_TYPES_CANNOT_HAVE_TITLE.has(type);
  const common: QuestionWidgetProps = {
    ...actions,
    onFocus: () => actions.setErrors([]),
    id,
    sessionId: settings.sessionId,
    errors: errors.filter(({ questionId }) => questionId === id),
    values: answersByQuestionId[id] ?? [],
  };
  const missing = common.errors.find((error) => error.type === ERRORS_CHECK_TYPES.REQUIRED);
  const Widget = widgets[type] as ComponentType<QuestionRecord & QuestionWidgetProps> | undefined;

  return (
    <>
      {isQuestionAsAdditional(question) && <Divider style={styles.divider} />}
      {hasTitle && (
        <DeprecatedHeading size="s" style={[styles.title, titleNeedsMarginTop && styles.lowerTitle]}>
          {title}
        </DeprecatedHeading>
      )}
      {!TYPES_WITH_WRITTEN_ERRORS.has(type) && <SpokenText>{missing?.message}</SpokenText>}
      {Widget ? <Widget {...question} {...common} /> : <DeprecatedTypography>{type}</DeprecatedTypography>}
    </>
  );
});

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  divider: { marginVertical: grids.containerVerticalContent },
  title: { marginBottom: 16, paddingHorizontal: grid.text },
  lowerTitle: { marginTop: spaces[10] },
}));
