export type SmsReader = {
  /** Calls back with the text of a message that the person shows to the app. Returns a function that stops it. */
  listen(onMessage: (text: string) => void): () => void;
};
