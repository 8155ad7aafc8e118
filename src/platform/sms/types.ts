export type SmsReader = {
  /** Calls back with the text of a message that the person shows to the app. Gives the way to stop. */
  listen(onMessage: (text: string) => void): () => void;
};
