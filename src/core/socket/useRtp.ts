import { useEffect, useId } from 'react';
import type { ServerEvents } from '@contract/serverEvents';
import { usePersistCallback } from '../hooks/usePersistCallback';
import { type RtpEvents, SOCK_OPEN_EVENT } from './Rtp';
import { useRtpConnectionSelector } from './RtpConnectionProvider';

type Options = {
  enabled?: boolean;
  /**
   * Identifies, together with the variables, the query that the events keep up to date. Only one listener per query
   * is called.
   */
  mainQueryKey?: string;
  variables?: unknown;
  /** Called after a lost connection is restored. Fetch what was missed. */
  onReconnect?: () => void;
};

/** Listens for a server event while the component is mounted and `enabled` is true. */
export function useRtp<Event extends keyof ServerEvents>(
  event: Event,
  handler: (payload: ServerEvents[Event]) => void,
  { enabled = true, mainQueryKey, variables, ...handlers }: Options = {},
): void {
  const rtp = useRtpConnectionSelector((context) => context.rtpClient);
  const rtpSubscribe = useRtpConnectionSelector((context) => context.rtpSubscribe);
  const ownKey = useId();
  const subscriberKey = mainQueryKey ? `${mainQueryKey}_${JSON.stringify(variables)}` : ownKey;
  const onEvent = usePersistCallback(handler);
  const onReconnect = usePersistCallback(() => handlers.onReconnect?.());

  useEffect(() => {
    if (!enabled) return;
    const onOpen = ({ again }: RtpEvents['SOCK_OPEN']) => {
      if (again) onReconnect();
    };
    const subscription = rtpSubscribe(event, onEvent, subscriberKey);
    rtp.on(SOCK_OPEN_EVENT, onOpen);
    return () => {
      rtp.off(SOCK_OPEN_EVENT, onOpen);
      subscription.unsubscribe();
    };
  }, [enabled, event, subscriberKey, rtp, rtpSubscribe, onEvent, onReconnect]);
}
