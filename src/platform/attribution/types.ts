export type Attribution = {
  /** What the kit knows this installation by: the same for as long as the app is installed. Null without a kit. */
  getUid(): Promise<string | null>;
};
