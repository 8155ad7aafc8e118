type TopicOf<Topics> = keyof Topics & string;

/** Can be async: the next handler waits for it. */
export type Handler<Payload> = (payload: Payload) => unknown;

export type PublishOptions = {
  /** Keys of subscribers to skip. */
  except?: readonly string[];
};

/** Resolves when all handlers are done, or rejects with the first failure. */
export type Publish<Topics> = <Topic extends TopicOf<Topics>>(
  topic: Topic,
  payload: Topics[Topic],
) => Promise<void>;

/** Subscribing again with the same key replaces the first subscription. */
export type Subscribe<Topics> = <Topic extends TopicOf<Topics>>(
  topic: Topic,
  key: string,
  handler: Handler<Topics[Topic]>,
) => void;

export type EventTable<Topics> = {
  subscribe: Subscribe<Topics>;
  batchUnsubscribe: (keysByTopic: Record<string, ReadonlySet<string> | null>) => void;
  publish: <Topic extends TopicOf<Topics>>(
    topic: Topic,
    payload: Topics[Topic],
    options?: PublishOptions,
  ) => Promise<void>;
};

export function makeEventTable<Topics>(): EventTable<Topics> {
  const table = new Map<string, Map<string, Handler<never>>>();
  return {
    subscribe(topic, key, handler) {
      const handlers = table.get(topic) ?? new Map<string, Handler<never>>();
      table.set(topic, handlers.set(key, handler));
    },
    batchUnsubscribe(keysByTopic) {
      for (const [topic, keys] of Object.entries(keysByTopic))
        for (const key of keys ?? []) table.get(topic)?.delete(key);
    },
    // Handlers may add and remove subscriptions during this loop, which is safe with a Map.
    async publish(topic, payload, { except = [] } = {}) {
      for (const [key, handler] of table.get(topic) ?? []) {
        if (except.includes(key)) continue;
        const pending = handler(payload as never) as PromiseLike<unknown> | undefined;
        if (pending) await pending; // waiting for nothing would split what renders together
      }
    },
  };
}
