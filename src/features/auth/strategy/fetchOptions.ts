/** How the widget connects to the server. */
export type FetchOptions = {
  /** Like `fetch`, but authenticated. */
  fetcher: (address: string, init: RequestInit) => Promise<Response>;
  /**
   * Exchanges the login URL, which completes a sign-in, for a session. If aborted, it fails unless the session is
   * already stored.
   */
  loginUrlFetcher: (loginUrl: string, signal: AbortSignal) => Promise<unknown>;
  /** A fixed ID for all requests. Without it, each request has its own. */
  wtfId?: string;
  /** `fetcher` has already checked and parsed the response, and resolves with its data. */
  hasExternalChecks?: boolean;
};
