// How a request proves who sends it, and how a session goes on when its token has expired. The app's settings come in
// as options, which are read again for every request.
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
     * For a renewal. Resolves to the token that is valid now: another one if the customer has signed in or out
     * meanwhile.
     */
    replaceToken(next: string | null): Promise<string | null>;
  };
  /** Holds the renewal that is running, for all requests that need its token. */
  revalidationPromiseStorage: {
    getRevalidationPromise(): Renewal | undefined;
    setRevalidationPromise<Next extends Renewal | undefined>(promise: Next): Next;
  };
  /** Say which app is asking. */
  headers: () => HeaderRecord;
  /** Called when the server no longer renews the session, which signs the customer out. */
  onSessionEnd?: () => void;
};

type GetOptions = () => AuthOptions;

/** Its message says why the session could not be used, and never contains the token. */
export class AuthenticationFetchError extends Error {
  override name = 'AuthenticationFetchError';
}

/** Milliseconds. All requests wait for a renewal, so it must end. */
const RENEWAL_LIMIT = 15_000;

/** Headers that the caller has set win. */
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
  if (current !== refused) return current; // Somebody was quicker, or has signed out.
  return abortAfter(RENEWAL_LIMIT, async (signal) => {
    const init = { method: 'POST', headers: bearer(refused), signal };
    const response = await fetch(`${await authEndpoint()}/auth/renew`, init);
    if (response.status !== 401) return tokenStorage.replaceToken(await readToken(response));
    coreLogger.info({ tags: ['#auth'], event: { action: 'renewToken' } }, 'The session has ended');
    // With the dead token every request would fail, even a new sign-in. Without it the customer is a visitor.
    const next = await tokenStorage.replaceToken(null);
    if (!next) options.onSessionEnd?.();
    return next;
  });
}

/** Resolves to the token that replaces the refused one, or to null for a visitor. Only one renewal runs at a time. */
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

/** Adds the headers that say which app is asking. */
export const fetchWithAppId =
  (fetch: Fetch, getOptions: GetOptions): Fetch =>
  (address, init) =>
    fetch(address, withHeaders(init, getOptions().headers()));

/** Whether another customer has signed in since the request was sent: it must not be repeated in their name. */
function isOfSomebodyElse(next: string | null, refused: string): boolean {
  if (!next || next === refused) return false;
  const customerId = readCustomerId(refused);
  return customerId !== null && customerId !== readCustomerId(next);
}

/** Adds the session token. A request whose token has expired is sent once more, with the new one. */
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

/** Exchanges a login URL, which works once, for the session token. */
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
