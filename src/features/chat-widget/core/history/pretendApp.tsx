import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react';
import { useEffect } from 'react';
import { chatPersister } from '../../storage/chatPersister';
import { ChatClientProvider, ChatPersistedStorageProvider, type ChatPersister } from '../api/contexts';
import type { ChatProps } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import type { startPretendServer } from './pretendServer';
import { useMessagesQuery } from './useMessagesQuery';
import { useMessagesSubscription } from './useMessagesSubscription';
import { useFailedMessages, useSendMessageMutation } from './useSendMessageMutation';

export type PretendServer = ReturnType<typeof startPretendServer>;

/** An app that shows one chat. `onWrite` is called whenever the device has stored something. */
export function openPretendApp(server: PretendServer, customer: string, onWrite: () => void = () => {}) {
  const connection = server.connect(customer);
  const client = new QueryClient({
    defaultOptions: { queries: { networkMode: 'always' }, mutations: { networkMode: 'always' } },
  });
  let hasEnded = false;
  const whileRunning =
    <Args extends unknown[]>(write: (...args: Args) => Promise<void>) =>
    async (...args: Args) => {
      if (!hasEnded) await write(...args);
      onWrite();
      if (hasEnded) await new Promise(() => {});
    };
  const { add, change, get, remove } = chatPersister.failedMessages;
  const persister: ChatPersister = {
    ...chatPersister,
    failedMessages: {
      get,
      add: whileRunning(add),
      change: whileRunning(change),
      remove: whileRunning(remove),
    },
  };

  type Chat = Pick<ReturnType<typeof useSendMessageMutation>, 'mutate'> &
    ReturnType<typeof useFailedMessages> & { query: ReturnType<typeof useMessagesQuery> };
  const shown: { chat?: Chat; messages: WidgetMessage[] } = { messages: [] };
  function Chat({ address }: { address: ChatProps }) {
    const query = useMessagesQuery(address, { initialScroll: 'unread' });
    const { mutate } = useSendMessageMutation(address);
    useMessagesSubscription(address);
    const { fetchNextPage, hasNextPage, isFetching, isError } = query;
    useEffect(() => {
      if (hasNextPage && !isFetching && !isError) void fetchNextPage();
    }, [fetchNextPage, hasNextPage, isFetching, isError]);
    shown.chat = { query, mutate, ...useFailedMessages(address) };
    shown.messages = query.data?.pages.flatMap(({ messages }) => messages) ?? [];
    return null;
  }
  const draw = (address: ChatProps) => (
    <QueryClientProvider client={client}>
      <ChatClientProvider client={connection.chatClient}>
        <ChatPersistedStorageProvider chatPersister={persister}>
          <Chat key={address.chatId} address={address} />
        </ChatPersistedStorageProvider>
      </ChatClientProvider>
    </QueryClientProvider>
  );
  let view: ReturnType<typeof render> | undefined;
  return {
    connection,
    open(address: ChatProps) {
      if (view) view.rerender(draw(address));
      else view = render(draw(address));
    },
    chat: () => shown.chat!,
    messages: () => shown.messages,
    end() {
      hasEnded = true;
      connection.end();
      view?.unmount();
      client.clear();
    },
  };
}
