export type SmsReader = {
  /**
   * Called with the text of each message that the customer shares with the app. Returns a function that stops
   * listening.
   */
  listen(onMessage: (text: string) => void): () => void;
};
