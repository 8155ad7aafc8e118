/** How the widget reaches the server. */
export type FetchOptions = {
  /** `fetch` that also proves who is asking. */
  fetcher: (address: string, init: RequestInit) => Promise<Response>;
  /** Turns the login URL, which ends a sign-in, into a session. Once aborted it fails, unless the session is stored. */
  loginUrlFetcher: (loginUrl: string, signal: AbortSignal) => Promise<unknown>;
  /** A fixed id for all requests. Without it each has its own. */
  wtfId?: string;
  /** `fetcher` has checked and read the answer itself, and resolves with its data. */
  hasExternalChecks?: boolean;
};
