// The server's responses, with the names used in the rest of the sign-in.
import type { AuthStrategyUseResultFragmentFragment } from './AuthStrategy.generated';
import type { StrategyType } from './strategiesConfig';

export type AuthStrategyUseResult = AuthStrategyUseResultFragmentFragment;
type Result = AuthStrategyUseResult['result'];

export type SuccessResult = Extract<Result, { __typename: 'AuthStrategyResultSuccess' }>;

/** An error shown to the customer. It has the same format whether the server or the device detected it. */
export type AnswerError = {
  code: string | null;
  message: string | null;
  /** Its input: "phoneNumber", "pincode", "name" or "email". Missing if it concerns the whole step. */
  param?: string | null;
  /** The original error's message, for the logs. */
  originalMessage?: string;
};
export type FailedAnswer = { answer: { errors: AnswerError[] | null } | null };

export type Step = NonNullable<SuccessResult['step']>;
export type StepKind = Step['__typename'];
export type StepOf<Kind extends StepKind> = Extract<Step, { __typename: Kind }>;

/** Notifications from the engine to the widget. */
export type StrategyNotifications = {
  startLoading: object;
  stopLoading: object;
  success: SuccessResult;
  /** The step stays on screen and shows the errors. */
  error: FailedAnswer;
  /** The procedure has failed and can't continue. */
  fatal: FailedAnswer;
  goToStart: object;
  descriptorsChanged: Descriptors;
};

/** The server's IDs for a running sign-in and its step. */
export type Descriptors = { strategyDescriptor: string | null; stepDescriptor: string | null };

type InitialState = { phoneNumber?: string };
export type StrategyStart = { type: StrategyType; initialState: InitialState };
