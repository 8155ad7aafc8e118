import type { Observable, Observer, Subscription, SubscriptionFactory } from './observable';
import { joinQueue, type SubscriberQueues } from './subscriberQueue';

type Source = Promise<Observable<unknown>>;

/** Subscribers who ask for the same data share one subscription on the server. */
export function sharedSubscriptions() {
  const gqlSubscriptions = { current: new Map<string, Source>() };
  const subscribers = new Map<string, SubscriberQueues<Subscription>>();

  function forget(key: string) {
    gqlSubscriptions.current.delete(key);
    subscribers.delete(key);
  }

  function begin(key: string, source: Source): Source {
    gqlSubscriptions.current.set(key, source);
    subscribers.set(key, new Map());
    // Only those already waiting are told about a failure. The next subscriber tries again.
    source.catch(() => {
      if (gqlSubscriptions.current.get(key) === source) forget(key);
    });
    return source;
  }

  async function subscribe<Data, Variables>(
    factory: SubscriptionFactory<Data, Variables>,
    variables: Variables,
    subscriberKey: string,
    { onNext, onError, onComplete, onResume, onBegin }: Observer<{ data: Data }>,
  ): Promise<Subscription> {
    const key = `${factory.key}_${JSON.stringify(variables)}`;
    let source: Source;
    let observable: Observable<unknown>;
    do {
      source = gqlSubscriptions.current.get(key) ?? begin(key, factory(variables));
      observable = await source;
      // While we waited, closing the connection or the last unsubscribe may have ended this subscription.
    } while (gqlSubscriptions.current.get(key) !== source);

    const queues = subscribers.get(key)!;
    const place = joinQueue(queues, subscriberKey, () =>
      (observable as Observable<{ data: Data }>).subscribe(onNext, onError, onComplete, onResume, onBegin),
    );
    return {
      get closed() {
        return place.live()?.closed ?? true;
      },
      unsubscribe() {
        place.leave();
        if (queues.size === 0 && subscribers.get(key) === queues) forget(key);
      },
    };
  }

  /** Subscriptions handed out earlier no longer do anything. */
  function forgetAll() {
    for (const queues of subscribers.values()) queues.clear();
    subscribers.clear();
    gqlSubscriptions.current.clear();
  }

  return { gqlSubscriptions, subscribe, forgetAll };
}
