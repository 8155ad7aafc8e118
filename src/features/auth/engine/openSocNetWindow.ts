/** A social network confirms the customer in its own window, which is only possible in a browser. */
export const openSocNetWindow = (): Window | null =>
  globalThis.open?.('/auth/oauth-connect', '_blank') ?? null;
