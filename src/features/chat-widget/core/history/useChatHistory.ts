import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { type ChatPersister, useChatPersister } from '../api/contexts';
import { type ChatProps, getChatMessagesKey } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import { arrivedIn, tellApart } from './arrivals';
import { forgetPhotos } from './keptPhotos';
import { type ChatHistory, type HistoryChange, type MessengerPage, unsentIn } from './pages';
import { addRevision } from './revisions';

/** The stored form of a message: after a restart nothing is being sent any more, and the photos are gone. */
export const toStored = (message: WidgetMessage): WidgetMessage =>
  message.__typename === 'ImageMessage'
    ? { ...message, $state: 'error', images: [] }
    : { ...message, $state: 'error' };

/** Replaces the unsent messages stored on the device with the current ones. */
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
    // If the chat was opened offline, it may not know about all the stored messages.
    ...stored.filter(({ $key }) => !known.has($key)).map((message) => tellApart(message, arrived)),
    ...now.map(toStored),
  ]);
}

export type History = {
  /** The same for another chat about the same subject. */
  of(chatId: string): History;
  read(): MessengerPage[] | undefined;
  /** Changes the messages, if the chat has been loaded. */
  change(change: HistoryChange): void;
  /**
   * A change that may match messages written here with the server's copies. Afterwards the device only stores those
   * still unsent.
   */
  settle(change: HistoryChange): Promise<void>;
  /**
   * Like `settle`, but for changes to messages the server already has. A page being loaded may be older than the
   * change.
   */
  revise(change: HistoryChange): Promise<void>;
  /** Starts with a page that wasn't requested from the server. */
  begin(page: MessengerPage): void;
  /** Reloads the newest page. `anew` also cancels a running load, which may have missed something. */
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

/** Gives access to a chat's cached messages, in order to change them. */
export function useChatHistory(chat: ChatProps) {
  const client = useQueryClient();
  const persister = useChatPersister();
  return useMemo(() => createHistory(client, persister, chat), [client, persister, chat]);
}
