export type Observer<Message> = {
  onNext: (message: Message) => void;
  onError?: (error: unknown) => void;
  onComplete?: () => void;
  /** Called when a refused subscription is requested again. Fetch what was missed. */
  onResume?: () => void;
  /**
   * Called when the server starts listening. It doesn't report what happened before that. Not called for observers
   * who join later.
   */
  onBegin?: () => void;
};

export type Subscription = { unsubscribe(): void; readonly closed: boolean };

export type Observable<Message> = {
  subscribe(
    onNext: Observer<Message>['onNext'],
    onError?: Observer<Message>['onError'],
    onComplete?: Observer<Message>['onComplete'],
    onResume?: Observer<Message>['onResume'],
    onBegin?: Observer<Message>['onBegin'],
  ): Subscription;
};

/**
 * Starts the subscription for one document. `key` identifies the document, so that equal subscriptions share one on
 * the server.
 */
export type SubscriptionFactory<Data, Variables> = {
  (variables: Variables): Promise<Observable<{ data: Data }>>;
  key: string;
};
