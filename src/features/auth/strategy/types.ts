// What the server answers, by the names that the rest of the sign-in uses.
import type { AuthStrategyUseResultFragmentFragment } from './AuthStrategy.generated';
import type { StrategyType } from './strategiesConfig';

export type AuthStrategyUseResult = AuthStrategyUseResultFragmentFragment;
type Result = AuthStrategyUseResult['result'];

export type SuccessResult = Extract<Result, { __typename: 'AuthStrategyResultSuccess' }>;

/** An error that the customer reads. It looks the same whether the server or the device has found it. */
export type AnswerError = {
  code: string | null;
  message: string | null;
  /** The input that it belongs to: "phoneNumber", "pincode", "name", "email". None for the whole step. */
  param?: string | null;
  /** Of the failure behind it. For the logs. */
  originalMessage?: string;
};
export type FailedAnswer = { answer: { errors: AnswerError[] | null } | null };

export type Step = NonNullable<SuccessResult['step']>;
export type StepKind = Step['__typename'];
export type StepOf<Kind extends StepKind> = Extract<Step, { __typename: Kind }>;

/** What the engine tells the widget. */
export type StrategyNotifications = {
  startLoading: object;
  stopLoading: object;
  success: SuccessResult;
  /** The step stays and shows the errors. */
  error: FailedAnswer;
  /** The procedure has failed for good. */
  fatal: FailedAnswer;
  goToStart: object;
  descriptorsChanged: Descriptors;
};

/** The server's ids of a running sign-in and its step. */
export type Descriptors = { strategyDescriptor: string | null; stepDescriptor: string | null };

type InitialState = { phoneNumber?: string };
export type StrategyStart = { type: StrategyType; initialState: InitialState };
