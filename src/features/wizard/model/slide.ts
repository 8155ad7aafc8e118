// A slide, as the questionnaire's widgets see it. The server tells kinds of questions and results apart by the text in
// `type`, which the generated types can't; so the kinds get their names here.
import type {
  checksFragment,
  methodsFragment,
  questionsFragment,
  variantsFragment,
  WizardRunMutation,
} from '../api/WizardRun.generated';
import type { QuestionAnswers } from './answers';

export type Variant = variantsFragment;
export type Check = checksFragment;
/** A button of the slide. */
export type Method = methodsFragment;

/** The question that has a field which no other kind has. */
type With<Fields> = Extract<questionsFragment, Fields>;
type WithView<Field extends string> = With<{ view: Record<Field, unknown> | null }>;
type WithOptions<Field extends string> = With<{ options: Record<Field, unknown> | null }>;

type QuestionFields = {
  Info: With<{ format: string | null }>;
  Text: With<{ multiline: boolean | null }>;
  Choice: With<{ variants: unknown[] | null }>;
  Number: WithOptions<'questionCkats'>;
  YandexGeo: With<{ maxAddressRadius: string | null }>;
  Date: WithView<'layout'>;
  DateTime: WithView<'datePickText'>;
  Schedule: With<{ slots: unknown[] | null }>;
  File: With<{ maxCountFiles: number }>;
};
export type QuestionType = keyof QuestionFields;
type QuestionOf = { [Type in QuestionType]: Omit<QuestionFields[Type], 'type'> & { type: Type } };

export type QuestionInfo = QuestionOf['Info'];
export type QuestionText = QuestionOf['Text'];
export type QuestionChoice = QuestionOf['Choice'];
export type QuestionNumber = QuestionOf['Number'];
export type QuestionYandexGeo = QuestionOf['YandexGeo'];
export type QuestionDate = QuestionOf['Date'];
export type QuestionDateTime = QuestionOf['DateTime'];
export type QuestionSchedule = QuestionOf['Schedule'];
export type QuestionFile = QuestionOf['File'];
/** Kinds without a widget, like "Phone" and "Email", arrive too. */
export type Question = QuestionOf[QuestionType];

type WizardReply = NonNullable<WizardRunMutation['wizardRun']>;
type AnyNode = Extract<WizardReply['result'], { node: object }>['node'];

export type SlideNode = Omit<Extract<AnyNode, { methods: unknown[] }>, 'questions'> & {
  questions: readonly Question[] | null;
};

/** Beside its result, a step tells the app what happened. One that the app did not ask about is empty. */
export type WizardEvent = NonNullable<NonNullable<WizardReply['events']>[number]>;
export type ChangeGeoCityEvent = Extract<WizardEvent, { __typename: 'ChangeGeoCityEvent' }>;

export type ShowResult = {
  type: 'Show';
  /** JSON of an object whose fields go into every analytics event of the slide. */
  wizardMeta: string | null;
  node: SlideNode;
  answers: readonly QuestionAnswers[] | null;
};
export type WizardResult = { type: 'Ok' } | { type: 'End' } | { type: 'Fail' } | ShowResult;
