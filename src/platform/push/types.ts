type Listeners = {
  /** Called soon with the token by which the system knows this installation, and again whenever it gives another. */
  onRegister: (token: string) => void;
  onRegistrationError: (error: unknown) => void;
};

/** The system's push service. */
export type Push = {
  /** Gives the way to stop listening, which leaves the token as good as it was. */
  configure(listeners: Listeners): () => void;
  /** Lets the system ask the customer for all that a notification may do. */
  requestPermissions(): Promise<{ alert: boolean; badge: boolean; sound: boolean }>;
};
