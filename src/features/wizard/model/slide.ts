// The types of slides for the questionnaire's widgets. The server distinguishes types of questions and results by
// the string in `type`, which the generated types can't express, so they are named here.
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

/** The type of question that is the only one with these fields. */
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
/** The server can also send types that have no widget, such as "Phone" and "Email". */
export type Question = QuestionOf[QuestionType];

type WizardReply = NonNullable<WizardRunMutation['wizardRun']>;
type AnyNode = Extract<WizardReply['result'], { node: object }>['node'];

export type SlideNode = Omit<Extract<AnyNode, { methods: unknown[] }>, 'questions'> & {
  questions: readonly Question[] | null;
};

/** In addition to its result, a step reports events. Events that the app didn't request are empty. */
export type WizardEvent = NonNullable<NonNullable<WizardReply['events']>[number]>;
export type ChangeGeoCityEvent = Extract<WizardEvent, { __typename: 'ChangeGeoCityEvent' }>;

export type ShowResult = {
  type: 'Show';
  /** A JSON object whose fields are added to every analytics event of the slide. */
  wizardMeta: string | null;
  node: SlideNode;
  answers: readonly QuestionAnswers[] | null;
};
export type WizardResult = { type: 'Ok' } | { type: 'End' } | { type: 'Fail' } | ShowResult;
