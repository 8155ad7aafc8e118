/** The link that the app was started with. */
export type GetLaunchLink = () => Promise<string | null>;
/** Hears of each link that opens the running app, until the function that it returns is called. */
export type OnLink = (listener: (link: string) => void) => () => void;
