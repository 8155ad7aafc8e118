import { useEffect } from 'react';
import type { OperationText } from '@core/gql/operationText';
import { usePersistCallback } from '@core/hooks';
import type { ChatClient } from '../api/chatClient';
import { useChatClient } from '../api/contexts';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';

type Wanted<Data, Variables> = {
  document: OperationText<Data, Variables>;
  variables: Variables;
  name: string;
  onData: (message: { data: Data }) => void;
  onMissed: () => void;
  onBegin: () => void;
};

/** Returns a function that ends the subscription, even while it is still opening. */
function open<Data, Variables>(chatClient: ChatClient, wanted: Wanted<Data, Variables>): () => void {
  const { document, name, onBegin, onData, onMissed, variables } = wanted;
  const details = { subscriptionName: name, vars: variables };
  eventReporter.report({ type: CHAT_EVENTS.SUBSCRIPTION_SUBSCRIBE, level: 'DEBUG', details });
  const opening = chatClient
    .gqlSubscribe(document, variables)
    .then((source) => source.subscribe(onData, undefined, undefined, onMissed, onBegin))
    .catch((error: unknown) => {
      const type = CHAT_EVENTS.SUBSCRIPTION_SUBSCRIBE_ERROR;
      eventReporter.report({ type, level: 'ERROR', details: { ...details, error } });
    });
  return () =>
    void opening.then((subscription) => {
      if (!subscription || subscription.closed) return;
      subscription.unsubscribe();
      eventReporter.report({ type: CHAT_EVENTS.SUBSCRIPTION_UNSUBSCRIBE, level: 'DEBUG', details });
    });
}

type Options = {
  isActive?: boolean;
  /** The name used in events. */
  name?: string;
  /** Called when the subscription restarts after an interruption. Fetch what was missed. */
  onMissed?: () => void;
  /** Called when the server starts listening. */
  onBegin?: () => void;
};

/** Keeps a subscription open while the socket is. A new `variables` object with equal values doesn't restart it. */
export function useSubscription<Data, Variables>(
  document: OperationText<Data, Variables>,
  variables: Variables,
  onData: (message: { data: Data }) => void,
  { isActive = true, name = 'anonymous', onBegin, onMissed }: Options = {},
): void {
  const chatClient = useChatClient();
  const receive = usePersistCallback(onData);
  const fetchMissed = usePersistCallback(() => onMissed?.());
  const begin = usePersistCallback(() => onBegin?.());
  const variablesText = JSON.stringify(variables);

  useEffect(() => {
    if (!isActive) return undefined;
    const wanted = {
      document,
      variables: JSON.parse(variablesText) as Variables,
      name,
      onData: receive,
      onMissed: fetchMissed,
      onBegin: begin,
    };
    let end: (() => void) | undefined;
    const close = () => {
      end?.();
      end = undefined;
    };
    // Doesn't use React state, which would not change if the socket closed and reopened at once.
    const reopen = () => {
      close();
      end = open(chatClient, wanted);
      fetchMissed();
    };
    if (chatClient.isOpened()) end = open(chatClient, wanted);
    const removers = [chatClient.onSockOpen(reopen), chatClient.onSockClose(close)];
    return () => {
      removers.forEach((remove) => remove());
      close();
    };
  }, [begin, chatClient, document, fetchMissed, isActive, name, receive, variablesText]);
}
