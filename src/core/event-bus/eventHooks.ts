import { type Context, useEffect, useRef } from 'react';
import { usePersistCallback } from '../hooks/usePersistCallback';
import { useRequired } from '../requiredContext';
import type { EventTable, Publish, PublishOptions, Subscribe } from './eventTable';

type EventContext<Topics> = Context<EventTable<Topics> | null>;

const useEventTable = <Topics>(EventContext: EventContext<Topics>) =>
  useRequired(EventContext, 'no EventContext');

export const buildUseEventPublish = <Topics>(EventContext: EventContext<Topics>) =>
  /** The returned function is stable and always uses the latest options. */
  function useEventPublish(options?: PublishOptions): Publish<Topics> {
    const { publish } = useEventTable(EventContext);
    return usePersistCallback<Parameters<Publish<Topics>>, Promise<void>>((topic, payload) =>
      publish(topic, payload, options),
    );
  };

export const buildUseEventSubscribe = <Topics>(EventContext: EventContext<Topics>) =>
  /** The returned function is stable. Its subscriptions end when the component unmounts. */
  function useEventSubscribe(): Subscribe<Topics> {
    const { subscribe, batchUnsubscribe } = useEventTable(EventContext);
    const ownKeys = useRef<Record<string, Set<string>>>({});
    useEffect(() => {
      const keys = ownKeys.current;
      return () => batchUnsubscribe(keys);
    }, [batchUnsubscribe]);
    return usePersistCallback<Parameters<Subscribe<Topics>>, void>((topic, key, handler) => {
      (ownKeys.current[topic] ??= new Set()).add(key);
      subscribe(topic, key, handler);
    }) as Subscribe<Topics>;
  };
