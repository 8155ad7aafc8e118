// The kinds of failure. Whatever fails is asked by name or message: the sign-in widget raises errors of its own.

/** The server answered, and the answer is a no. */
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

/** Neither worth a log entry nor a message: no network, or nobody waits for the answer any more. */
export const isUselessError = (failure?: unknown): boolean =>
  isNetworkConnectionError(failure) || isAbortError(failure);

/** What the failure says. A refused operation fails with the answer's list of errors, of which the first speaks. */
export function getFailureMessage(failure: unknown): string | undefined {
  const speaker: unknown = Array.isArray(failure) ? failure[0] : failure;
  return (speaker as Partial<Error> | null | undefined)?.message || undefined;
}
