import { useEffect } from 'react';
import type { ServerEvents } from '@contract/serverEvents';
import { usePersistCallback } from '@core/hooks';
import { useChatClient } from '../api/contexts';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';

/** Listens for a named server event. If the handler fails, this is reported and nothing else is affected. */
export function useRtpEvent<Name extends keyof ServerEvents>(
  eventName: Name,
  handler: (payload: ServerEvents[Name]) => void,
  _dependencies?: readonly unknown[],
): void {
  const chatClient = useChatClient();
  const { report } = eventReporter;
  const receive = usePersistCallback((payload: ServerEvents[Name]) => {
    const details = { ...payload, eventName };
    try {
      report({ type: CHAT_EVENTS.RTP_EVENT_RECEIVED, level: 'INFO', details });
      handler(payload);
    } catch (error) {
      report({ type: CHAT_EVENTS.RTP_EVENT_ERROR, level: 'ERROR', details: { ...details, error } });
    }
  });
  useEffect(() => {
    chatClient.on(eventName, receive);
    report({ type: CHAT_EVENTS.RTP_EVENT_ON, level: 'DEBUG', details: { eventName } });
    return () => {
      chatClient.off(eventName, receive);
      report({ type: CHAT_EVENTS.RTP_EVENT_OFF, level: 'DEBUG', details: { eventName } });
    };
  }, [chatClient, eventName, receive, report]);
}
