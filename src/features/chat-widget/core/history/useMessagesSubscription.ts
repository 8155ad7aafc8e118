import { useEffect } from 'react';
import { ChatWidgetMessengerMessagesDocument } from '../api/ChatWidgetMessages.generated';
import type { ChatProps } from '../api/queryKeys';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';
import { useRtpEvent } from '../socket/useRtpEvent';
import { useSubscription } from '../socket/useSubscription';
import { addReaders, parseMessengerMessages, receiveNews, removeMessage } from './news';
import { useChatHistory } from './useChatHistory';

/** Marks messages as deleted, or hides them. */
export function useMessageDeletedRtpEvent(chatProps: ChatProps): void {
  const history = useChatHistory(chatProps);
  useRtpEvent('MSG_CHAT_REMOVED', (event) => {
    if (event.id) void history.revise((pages) => removeMessage(pages, event));
  });
}

/** Adds those who have read a message. */
export function useMessageReadRtpEvent(chatProps: ChatProps): void {
  const history = useChatHistory(chatProps);
  useRtpEvent('MSG_CHAT_WAS_READ', (event) => void history.revise(addReaders(event)));
}

/** Keeps an open chat's messages up to date. */
export function useMessagesSubscription(chatProps: ChatProps, isActive = true): void {
  const history = useChatHistory(chatProps);
  // A returning customer may have missed something, even if the last load hadn't finished when they left.
  useEffect(() => {
    if (isActive && history.read()) void history.reload({ anew: false });
  }, [history, isActive]);
  useMessageDeletedRtpEvent(chatProps);
  useMessageReadRtpEvent(chatProps);
  useSubscription(
    ChatWidgetMessengerMessagesDocument,
    chatProps,
    ({ data }) => {
      if (!data?.messengerMessages) return;
      const details = { data, variables: chatProps };
      eventReporter.report({ type: CHAT_EVENTS.MESSAGE_SUBSCRIPTION, level: 'INFO', details });
      for (const news of parseMessengerMessages(data))
        void history.of(news.chat._id).revise((pages) => receiveNews(pages, news));
    },
    {
      isActive,
      name: 'messengerMessages',
      onMissed: () => void history.reload({ anew: true }),
      // Messages that arrived between the page and this moment are in neither. A page that is still loading is new
      // enough.
      onBegin: () => {
        if (history.read()) void history.reload({ anew: false });
      },
    },
  );
}
