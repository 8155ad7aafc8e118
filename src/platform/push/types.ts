type Listeners = {
  /** Called soon with the token by which the system knows this installation, and again for each new token. */
  onRegister: (token: string) => void;
  onRegistrationError: (error: unknown) => void;
};

/** The system's push service. */
export type Push = {
  /** Returns a function that stops listening. The token stays valid. */
  configure(listeners: Listeners): () => void;
  /** Lets the system ask the customer for all that a notification may do. */
  requestPermissions(): Promise<{ alert: boolean; badge: boolean; sound: boolean }>;
};
