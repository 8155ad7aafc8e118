import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { type ChatPersister, useChatPersister } from '../api/contexts';
import { type ChatProps, getChatMessagesKey } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import { arrivedIn, tellApart } from './arrivals';
import { forgetPhotos } from './keptPhotos';
import { type ChatHistory, type HistoryChange, type MessengerPage, unsentIn } from './pages';
import { addRevision } from './revisions';

/** What the device keeps: after a restart nothing is being sent any more, and the photos are gone. */
export const toStored = (message: WidgetMessage): WidgetMessage =>
  message.__typename === 'ImageMessage'
    ? { ...message, $state: 'error', images: [] }
    : { ...message, $state: 'error' };

/** Lets the device keep what is unsent now in place of what was unsent before. */
export async function keepUnsent(
  { failedMessages }: ChatPersister,
  chatId: string,
  before: WidgetMessage[],
  pages: MessengerPage[],
): Promise<void> {
  const now = unsentIn(pages);
  if (before.length === now.length && before.every((message, index) => message === now[index])) return;
  const known = new Set([...before, ...now].map(({ $key }) => $key));
  const arrived = arrivedIn(pages).filter(({ $key }) => known.has($key));
  for (const { $key } of arrived) forgetPhotos($key);
  await failedMessages?.change(chatId, (stored) => [
    // The chat may have been opened without a network, and then does not know of all that is stored.
    ...stored.filter(({ $key }) => !known.has($key)).map((message) => tellApart(message, arrived)),
    ...now.map(toStored),
  ]);
}

export type History = {
  /** The same of another chat about the same thing. */
  of(chatId: string): History;
  read(): MessengerPage[] | undefined;
  /** Changes what is held, if the chat has been loaded. */
  change(change: HistoryChange): void;
  /** A change that may bring home what was written here. The device then keeps only what is still unsent. */
  settle(change: HistoryChange): Promise<void>;
  /** Like `settle`, for what happens to messages that the server knows. A page on its way may be older than that. */
  revise(change: HistoryChange): Promise<void>;
  /** Begins with a page that the server was not asked for. */
  begin(page: MessengerPage): void;
  /** Loads the newest page again. `anew` also breaks off a load that may have missed something. */
  reload(options: { anew: boolean }): Promise<void>;
};

function createHistory(client: QueryClient, persister: ChatPersister, chat: ChatProps): History {
  const queryKey = getChatMessagesKey(chat);
  const read = () => client.getQueryData<ChatHistory>(queryKey)?.pages;
  function change(apply: HistoryChange): void {
    const before = read();
    const pages = before && apply(before);
    if (pages && pages !== before)
      client.setQueryData<ChatHistory>(queryKey, (held) => held && { ...held, pages });
  }
  function settle(apply: HistoryChange): Promise<void> {
    const before = unsentIn(read() ?? []);
    change(apply);
    return keepUnsent(persister, chat.chatId, before, read() ?? []);
  }
  return {
    of: (chatId) => createHistory(client, persister, { ...chat, chatId }),
    read,
    change,
    settle,
    revise(apply) {
      addRevision(client, queryKey, apply);
      return settle(apply);
    },
    begin: (page) =>
      void client.setQueryData<ChatHistory>(queryKey, { pages: [page], pageParams: [undefined] }),
    reload: ({ anew }) => client.refetchQueries({ queryKey, exact: true }, { cancelRefetch: anew }),
  };
}

/** The messages that the cache holds of a chat, for those who change them. */
export function useChatHistory(chat: ChatProps) {
  const client = useQueryClient();
  const persister = useChatPersister();
  return useMemo(() => createHistory(client, persister, chat), [client, persister, chat]);
}
