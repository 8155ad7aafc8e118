type Listeners = {
  /**
   * Called soon after registration with the token that identifies this installation, and again whenever it changes.
   */
  onRegister: (token: string) => void;
  onRegistrationError: (error: unknown) => void;
};

/** The system's push service. */
export type Push = {
  /** Returns a function that removes the listeners. The token stays valid. */
  configure(listeners: Listeners): () => void;
  /** Asks the customer for permission to show alerts and badges and to play sounds. */
  requestPermissions(): Promise<{ alert: boolean; badge: boolean; sound: boolean }>;
};
