// Errors detected on the device. They have the same format as the server's, so that screens can show both in the
// same way.
import type { FailedAnswer } from '../strategy/types';

const BROKEN = 'Что-то пошло не так. Попробуйте повторить попытку позже.';

export const messages: Record<string, string> = {
  FRONT_NETWORK_ERROR: 'Проверьте подключение к интернету и попробуйте ещё раз.',
  FRONT_POPUP_BLOCKED: 'Отключите блокировку всплывающих окон в настройках браузера',
  FRONT_CATCHED: BROKEN,
  FRONT_NO_RESULT: BROKEN,
  FRONT_NETWORK_HTTP_ERROR_STATUS: BROKEN,
  FRONT_GQL_ERROR: BROKEN,
};

type Fields = Partial<
  Record<'code' | 'param' | 'message' | 'originalMessage' | 'originalError', string | undefined>
>;

export class FrontError extends Error {
  param?: string;
  /** The message and name of the original error, for the logs. */
  originalMessage?: string;
  originalError?: string;
  #code?: string;

  constructor({ code, param, message, originalMessage, originalError }: Fields) {
    super(message);
    this.code = code;
    if (message !== undefined) this.message = message;
    this.param = param;
    this.originalMessage = originalMessage;
    this.originalError = originalError;
  }

  get code(): string | undefined {
    return this.#code;
  }

  /** If the code has a message, this sets it too. */
  set code(code: string | undefined) {
    this.#code = code;
    const message = code && messages[code];
    if (message) this.message = message;
  }
}

const codeByMessage: Record<string, string> = {
  GQL_ERROR: 'FRONT_GQL_ERROR',
  HTTP_ERROR_STATUS: 'FRONT_NETWORK_HTTP_ERROR_STATUS',
};

/** The messages with which browsers and phones report a missing network. */
const noNetwork = new Set(['Failed to fetch', 'Network request failed']);

function getCode(failure: unknown): string {
  if (!(failure instanceof Error)) return 'FRONT_CATCHED';
  if (failure instanceof TypeError && noNetwork.has(failure.message)) return 'FRONT_NETWORK_ERROR';
  return codeByMessage[failure.message] ?? 'FRONT_CATCHED';
}

export function getFrontErrorFromException(failure: unknown): FrontError {
  if (failure instanceof FrontError) return failure;
  const code = getCode(failure);
  if (!(failure instanceof Error)) return new FrontError({ code });
  return new FrontError({ code, originalMessage: failure.message, originalError: failure.name });
}

export const getPopupStrategyError = (kind: string): FrontError =>
  new FrontError({ code: kind === 'BLOCKED' ? 'FRONT_POPUP_BLOCKED' : 'FRONT_CATCHED' });

export const wrapStrategyErrorInAnswer = ({
  code,
  message,
  param,
  originalMessage,
}: FrontError): FailedAnswer => ({
  answer: { errors: [{ code: code || 'CATCHED', message, param, originalMessage }] },
});
