export type SmsReader = {
  /** Calls back with the text of a message that is meant for this app. Gives the way to stop. */
  listen(onMessage: (text: string) => void): () => void;
};

/**
 * Hears nothing: the app brings no reader, and the keyboard offers the code of a message by itself. An Android host that
 * has one of its own puts it here.
 */
export const smsReader: SmsReader = { listen: () => () => {} };
