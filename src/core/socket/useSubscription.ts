import { useEffect, useId, useRef } from 'react';
import { usePersistCallback } from '../hooks/usePersistCallback';
import type { Subscription, SubscriptionFactory } from './observable';
import { type RtpEvents, SOCK_OPEN_EVENT } from './Rtp';
import { useRtpConnectionSelector } from './RtpConnectionProvider';

type Options<Data> = {
  enabled: boolean;
  /**
   * Identifies the query that the subscription keeps up to date. Only one subscriber per query gets the messages.
   */
  mainQueryKey?: string;
  onNext: (message: { data: Data }) => void;
  onError?: (error: unknown) => void;
  /** Called when the subscription restarts after a lost connection or a refusal. Fetch what was missed. */
  onReconnect?: () => void;
  /** Called when the server starts listening. It doesn't report what happened before that. */
  onBegin?: () => void;
};

/** Stays subscribed while the component is mounted and `enabled` is true. */
export function useSubscription<Data, Variables extends object>(
  factory: SubscriptionFactory<Data, Variables>,
  variables: Variables,
  { enabled, mainQueryKey, ...handlers }: Options<Data>,
): { unsubscribe: () => void } {
  const rtp = useRtpConnectionSelector((context) => context.rtpClient);
  const subscribe = useRtpConnectionSelector((context) => context.subscribe);
  const ownKey = useId();
  const subscriberKey = mainQueryKey ?? ownKey;
  const variablesText = JSON.stringify(variables);
  const onNext = usePersistCallback(handlers.onNext);
  const onError = usePersistCallback((error: unknown) => handlers.onError?.(error));
  const onReconnect = usePersistCallback(() => handlers.onReconnect?.());
  const onBegin = usePersistCallback(() => handlers.onBegin?.());
  const end = useRef(() => {});

  useEffect(() => {
    if (!enabled) return;
    let isOver = false;
    let subscription: Promise<Subscription | void> | undefined;
    const drop = () => void subscription?.then((dropped) => dropped?.unsubscribe());

    // A subscription ends with its connection, so each connection gets a new one.
    const begin = async () => {
      drop();
      const observer = {
        onNext(message: { data: Data }) {
          if (!isOver) onNext(message);
        },
        onError(error: unknown) {
          if (!isOver) onError(error);
        },
        onResume() {
          if (!isOver) onReconnect();
        },
        onBegin() {
          if (!isOver) onBegin();
        },
      };
      subscription = subscribe(
        factory,
        JSON.parse(variablesText) as Variables,
        subscriberKey,
        observer,
      ).catch((error) => observer.onError(error));
      await subscription;
    };
    const onOpen = ({ again }: RtpEvents['SOCK_OPEN']) =>
      void begin().then(() => {
        if (again && !isOver) onReconnect();
      });

    rtp.on(SOCK_OPEN_EVENT, onOpen);
    if (rtp.isOpened()) void begin();
    const stop = () => {
      isOver = true;
      rtp.off(SOCK_OPEN_EVENT, onOpen);
      drop();
    };
    end.current = stop;
    return stop;
  }, [enabled, factory, variablesText, subscriberKey, rtp, subscribe, onNext, onError, onReconnect, onBegin]);

  return { unsubscribe: () => end.current() };
}
