// Types of failure. They are recognised by name or message, not by class, since the sign-in widget throws its own
// errors.

/** The server refused the operation. */
export class GqlError extends Error {
  override name = 'GqlError';
  constructor(readonly messages: string[]) {
    super(messages.join('\n'));
  }
}

export class GqlHttpError extends Error {
  override name = 'GqlHttpError';
  /** `code` is the HTTP status. */
  constructor(
    readonly code: number,
    message = `HTTP status ${code}`,
  ) {
    super(message);
  }
}

const has = (failure: unknown, field: 'name' | 'message', text: string) =>
  (failure as Partial<Error> | null | undefined)?.[field] === text;

export const isGqlError = (failure?: unknown): boolean =>
  has(failure, 'name', 'GqlError') || has(failure, 'message', 'GQL_ERROR');

export const isGqlHttpError = (failure?: unknown): boolean =>
  has(failure, 'name', 'GqlHttpError') || has(failure, 'message', 'HTTP_ERROR_STATUS');

export const isNetworkConnectionError = (failure?: unknown): boolean =>
  has(failure, 'message', 'Network request failed');

export const isAbortError = (failure?: unknown): boolean => has(failure, 'name', 'AbortError');

/**
 * Not worth logging: the connection was lost, or nobody is waiting for the response any more. Customers who are waiting
 * should still be told, because only phones without any network say so by themselves.
 */
export const isUselessError = (failure?: unknown): boolean =>
  isNetworkConnectionError(failure) || isAbortError(failure);

/**
 * The failure's message. A refused operation fails with a list of errors, in which case this is the first one's
 * message.
 */
export function getFailureMessage(failure: unknown): string | undefined {
  const speaker: unknown = Array.isArray(failure) ? failure[0] : failure;
  return (speaker as Partial<Error> | null | undefined)?.message || undefined;
}
