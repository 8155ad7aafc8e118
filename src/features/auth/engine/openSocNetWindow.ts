/** A social network asks the customer in a window of its own, which only a browser has. */
export const openSocNetWindow = (): Window | null =>
  globalThis.open?.('/auth/oauth-connect', '_blank') ?? null;
