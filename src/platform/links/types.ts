/** The link that started the app, until `forgetLaunchLink` is called. */
export type GetLaunchLink = () => Promise<string | null>;
/**
 * Calls `listener` for each link that opens the app while it is running. Returns a function that removes the
 * listener.
 */
export type OnLink = (listener: (link: string) => void) => () => void;
