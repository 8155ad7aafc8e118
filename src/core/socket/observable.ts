export type Observer<Message> = {
  onNext: (message: Message) => void;
  onError?: (error: unknown) => void;
  onComplete?: () => void;
  /** The server had refused the subscription, and has been asked again: fetch what was missed. */
  onResume?: () => void;
  /** The server listens from now on. What happened before that it will not tell. Not called for who joins later. */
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

/** Starts one subscription document. `key` tells documents apart, so that equal subscriptions share one on the server. */
export type SubscriptionFactory<Data, Variables> = {
  (variables: Variables): Promise<Observable<{ data: Data }>>;
  key: string;
};
