// The messages of a chat, as the app holds them. They stand in pages, in the order in which they are shown: what is being
// sent comes last. Nothing here changes what it is given, and a page in which nothing has changed stays the same object.
import type { InfiniteData } from '@tanstack/react-query';
import type { MessagesPageParams } from '@contract/inputs.generated';
import { isLaterId } from '@core/growingIds';
import { onceForEach } from '@core/onceForEach';
import type { ChatInfo, WidgetMessage } from '../api/records';
import { compareMessages } from '../messages/enrichMessages';

export type MessengerPage = {
  /** Newer messages exist on the server. */
  hasNext: boolean;
  /** Older ones do. */
  hasPrev: boolean;
  /** As of the page's load. */
  chat: ChatInfo;
  /** Oldest first. */
  messages: WidgetMessage[];
  /**
   * The ends of what the server has sent as this page; missing if it was never asked. Later messages have joined on their
   * own, and others may be missing between.
   */
  loaded?: { first?: string; last?: string };
};

export type HistoryChange = (pages: MessengerPage[]) => MessengerPage[];

/** Oldest page first. */
export type ChatHistory = InfiniteData<MessengerPage, MessagesPageParams | undefined>;

export const createEmptyMessengerPage = (chat: ChatInfo, messages: WidgetMessage[] = []): MessengerPage => ({
  hasNext: false,
  hasPrev: false,
  chat,
  messages,
});

const OWN_KEY_END = '-sent';
let lastKey = 0;

/** Names a new message of this phone. */
export function createKey(): string {
  lastKey = Math.max(Date.now(), lastKey + 1);
  return lastKey + OWN_KEY_END;
}

/** Whether the server has not confirmed the message: it is being sent, or has failed. */
export const isUnsent = ({ _id }: WidgetMessage): boolean => _id.endsWith(OWN_KEY_END);

const idsOf = onceForEach(({ messages }: MessengerPage) => new Set(messages.map(({ _id }) => _id)));
const unsentOf = onceForEach(({ messages }: MessengerPage) => messages.filter(isUnsent));

export const hasMessage = (pages: MessengerPage[], id: string): boolean =>
  pages.some((page) => idsOf(page).has(id));

export const findMessage = (pages: MessengerPage[], id: string): WidgetMessage | undefined =>
  pages.find((page) => idsOf(page).has(id))?.messages.find(({ _id }) => _id === id);

/** Whether the server's copy stands in the place of what was written here under this key. */
export const hasArrived = (pages: MessengerPage[] = [], $key: string): boolean =>
  pages.some(({ messages }) => messages.some((message) => message.$key === $key && !isUnsent(message)));

/** What is on its way or has failed, oldest first. */
export const unsentIn = (pages: MessengerPage[]): WidgetMessage[] =>
  pages.filter((page) => unsentOf(page).length > 0).flatMap(unsentOf);

/** Like `map`, but the same list if nothing in it has changed. */
function mapChanged<Item>(list: Item[], change: (item: Item) => Item): Item[] {
  const changed = list.map(change);
  return changed.some((item, index) => item !== list[index]) ? changed : list;
}

/** Changes the messages that have one of these ids. */
export function changeMessages(
  pages: MessengerPage[],
  ids: readonly string[],
  change: (message: WidgetMessage) => WidgetMessage,
): MessengerPage[] {
  const wanted = new Set(ids);
  return mapChanged(pages, (page) => {
    if (!ids.some((id) => idsOf(page).has(id))) return page;
    const messages = mapChanged(page.messages, (message) =>
      wanted.has(message._id) ? change(message) : message,
    );
    return messages === page.messages ? page : { ...page, messages };
  });
}

export function dropMessage(pages: MessengerPage[], id: string): MessengerPage[] {
  return mapChanged(pages, (page) =>
    idsOf(page).has(id) ? { ...page, messages: page.messages.filter(({ _id }) => _id !== id) } : page,
  );
}

const standsAfter = (one: WidgetMessage, other: WidgetMessage) => compareMessages(one, other) > 0;

/** Puts a message where it belongs. Mostly that is the end, or close to it. */
function withMessage(messages: WidgetMessage[], message: WidgetMessage): WidgetMessage[] {
  let place = messages.length;
  while (place > 0 && standsAfter(messages[place - 1]!, message)) place--;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
}

/** Puts a new message into the page where it belongs. */
export function addMessage(pages: MessengerPage[], message: WidgetMessage): MessengerPage[] {
  const beginsAfter = ({ messages: [first] }: MessengerPage) => !first || standsAfter(first, message);
  let place = pages.length - 1;
  while (place > 0 && beginsAfter(pages[place]!)) place--;
  const page = pages[place]!;
  // What is older than all that is held comes with its neighbours, when they are loaded.
  if (page.hasPrev && page.messages.length > 0 && beginsAfter(page) && !isUnsent(message)) return pages;
  const changed = { ...page, messages: withMessage(page.messages, message) };
  return pages.map((each) => (each === page ? changed : each));
}

/**
 * The newest message that the chat is known to have, "0" in an empty one. Undefined while the end of the chat is not
 * loaded.
 */
export function findNewestId(pages: MessengerPage[] = []): string | undefined {
  const end = pages.at(-1);
  if (!end?.loaded || end.hasNext) return undefined;
  const ids = pages
    .slice(-2)
    .flatMap(({ loaded, messages }) => [
      loaded?.last,
      ...messages.filter((each) => !isUnsent(each)).map(({ _id }) => _id),
    ]);
  return ids.reduce<string>((newest, id) => (id && isLaterId(id, newest) ? id : newest), '0');
}
