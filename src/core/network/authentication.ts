// Authenticates requests, and renews the session when its token has expired. The app passes its settings as
// options, which are read again for every request.
import { readCustomerId } from '@platform/host';
import { abortAfter } from '@platform/network';
import type { Request as Fetch } from '@platform/network/types';
import { coreLogger } from './coreLogger';
import type { HeaderRecord } from './headerRecord';

export type Renewal = Promise<string | null>;

export type AuthOptions = {
  /** The gateway's base address. */
  authEndpoint: () => Promise<string>;
  tokenStorage: {
    getToken(): Promise<string | null>;
    setToken(token: string): Promise<void>;
    /**
     * Stores a renewed token. Resolves to the one that is valid now, which differs if the customer has signed in or
     * out in the meantime.
     */
    replaceToken(next: string | null): Promise<string | null>;
  };
  /** Holds the current renewal, shared by all requests that need its token. */
  revalidationPromiseStorage: {
    getRevalidationPromise(): Renewal | undefined;
    setRevalidationPromise<Next extends Renewal | undefined>(promise: Next): Next;
  };
  /** Headers that identify the app. */
  headers: () => HeaderRecord;
  /** Called when the server refuses to renew the session, which signs the customer out. */
  onSessionEnd?: () => void;
};

type GetOptions = () => AuthOptions;

/** The message says why the session could not be used, and never contains the token. */
export class AuthenticationFetchError extends Error {
  override name = 'AuthenticationFetchError';
}

/** In milliseconds. All requests wait for a renewal, so it has to end. */
const RENEWAL_LIMIT = 15_000;

/** Headers set by the caller take precedence. */
function withHeaders(init: RequestInit | undefined, more: HeaderRecord): RequestInit {
  const headers = new Headers(more);
  new Headers(init?.headers).forEach((value, name) => headers.set(name, value));
  return { ...init, headers };
}

const bearer = (token: string | null): HeaderRecord => (token ? { authorization: `Bearer ${token}` } : {});

async function readToken(response: Response): Promise<string> {
  if (!response.ok) throw new AuthenticationFetchError(`No session token: HTTP status ${response.status}`);
  const { token } = (await response.json()) as { token?: unknown };
  if (typeof token !== 'string' || !token)
    throw new AuthenticationFetchError('No session token in the answer');
  return token;
}

async function renew(fetch: Fetch, options: AuthOptions, refused: string): Renewal {
  const { authEndpoint, tokenStorage } = options;
  const current = await tokenStorage.getToken();
  if (current !== refused) return current; // Another request was quicker, or the customer has signed out.
  return abortAfter(RENEWAL_LIMIT, async (signal) => {
    const init = { method: 'POST', headers: bearer(refused), signal };
    const response = await fetch(`${await authEndpoint()}/auth/renew`, init);
    if (response.status !== 401) return tokenStorage.replaceToken(await readToken(response));
    coreLogger.info({ tags: ['#auth'], event: { action: 'renewToken' } }, 'The session has ended');
    // With an invalid token every request would fail, even a new sign-in. Without one, the customer is a visitor.
    const next = await tokenStorage.replaceToken(null);
    if (!next) options.onSessionEnd?.();
    return next;
  });
}

/**
 * Resolves to the token that replaces the rejected one, or to null for a visitor. Only one renewal runs at a time.
 */
function renewToken(fetch: Fetch, getOptions: GetOptions, refused: string): Renewal {
  const options = getOptions();
  const underWay = options.revalidationPromiseStorage;
  const end = () => {
    underWay.setRevalidationPromise(undefined);
  };
  return (
    underWay.getRevalidationPromise() ??
    underWay.setRevalidationPromise(renew(fetch, options, refused).finally(end))
  );
}

/** Adds the headers that identify the app. */
export const fetchWithAppId =
  (fetch: Fetch, getOptions: GetOptions): Fetch =>
  (address, init) =>
    fetch(address, withHeaders(init, getOptions().headers()));

/** Whether another customer has signed in since the request was sent. It must not be repeated on their behalf. */
function isOfSomebodyElse(next: string | null, refused: string): boolean {
  if (!next || next === refused) return false;
  const customerId = readCustomerId(refused);
  return customerId !== null && customerId !== readCustomerId(next);
}

/** Adds the session token. If the token has expired, sends the request once more with the new one. */
export const AuthenticationFetchWrapper = {
  wrap:
    (fetch: Fetch, getOptions: GetOptions): Fetch =>
    async (address, init) => {
      const token = await getOptions().tokenStorage.getToken();
      const response = await fetch(address, withHeaders(init, bearer(token)));
      if (response.status !== 401 || !token) return response;
      const next = await renewToken(fetch, getOptions, token);
      return isOfSomebodyElse(next, token) ? response : fetch(address, withHeaders(init, bearer(next)));
    },
};

export const AppAuthenticationFetchWrapper = {
  wrap: (fetch: Fetch, getOptions: GetOptions): Fetch =>
    AuthenticationFetchWrapper.wrap(fetchWithAppId(fetch, getOptions), getOptions),
};

/** Exchanges a login URL, which only works once, for a session token. */
export const LoginUrlFetcher = {
  async fetch(url: string, fetch: Fetch, getOptions: GetOptions, signal?: AbortSignal): Promise<void> {
    const token = await readToken(await fetch(url, { method: 'POST', signal }));
    await getOptions().tokenStorage.setToken(token);
  },
};

export const AppLoginUrlFetcher = {
  fetch: (url: string, fetch: Fetch, getOptions: GetOptions, signal?: AbortSignal): Promise<void> =>
    LoginUrlFetcher.fetch(url, fetchWithAppId(fetch, getOptions), getOptions, signal),
};
