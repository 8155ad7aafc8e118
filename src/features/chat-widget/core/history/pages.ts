// A chat's messages as the app stores them: in pages, in display order, with messages being sent at the end.
// Functions here never modify their arguments, and unchanged pages remain the same objects.
import type { InfiniteData } from '@tanstack/react-query';
import type { MessagesPageParams } from '@contract/inputs.generated';
import { isLaterId } from '@core/growingIds';
import { onceForEach } from '@core/onceForEach';
import type { ChatInfo, WidgetMessage } from '../api/records';
import { compareMessages } from '../messages/enrichMessages';

export type MessengerPage = {
  /** The server has newer messages. */
  hasNext: boolean;
  /** The server has older messages. */
  hasPrev: boolean;
  /** The chat as it was when the page loaded. */
  chat: ChatInfo;
  /** Oldest first. */
  messages: WidgetMessage[];
  /**
   * The first and last message that the server sent as this page. Missing if the page was never requested. Later
   * messages were added separately, and there may be gaps before them.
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

/** Creates the key of a new message written on this phone. */
export function createKey(): string {
  lastKey = Math.max(Date.now(), lastKey + 1);
  return lastKey + OWN_KEY_END;
}

/** Whether the server hasn't confirmed the message: it is being sent or has failed. */
export const isUnsent = ({ _id }: WidgetMessage): boolean => _id.endsWith(OWN_KEY_END);

const idsOf = onceForEach(({ messages }: MessengerPage) => new Set(messages.map(({ _id }) => _id)));
const unsentOf = onceForEach(({ messages }: MessengerPage) => messages.filter(isUnsent));

export const hasMessage = (pages: MessengerPage[], id: string): boolean =>
  pages.some((page) => idsOf(page).has(id));

export const findMessage = (pages: MessengerPage[], id: string): WidgetMessage | undefined =>
  pages.find((page) => idsOf(page).has(id))?.messages.find(({ _id }) => _id === id);

/** Whether the server's copy has replaced the message written here with this key. */
export const hasArrived = (pages: MessengerPage[] = [], $key: string): boolean =>
  pages.some(({ messages }) => messages.some((message) => message.$key === $key && !isUnsent(message)));

/** Messages being sent and failed ones, oldest first. */
export const unsentIn = (pages: MessengerPage[]): WidgetMessage[] =>
  pages.filter((page) => unsentOf(page).length > 0).flatMap(unsentOf);

/** Like `map`, but returns the same list if nothing has changed. */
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

/** Inserts a message at the right position, which is usually at or near the end. */
function withMessage(messages: WidgetMessage[], message: WidgetMessage): WidgetMessage[] {
  let place = messages.length;
  while (place > 0 && standsAfter(messages[place - 1]!, message)) place--;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
}

/** Inserts a new message into the right page. */
export function addMessage(pages: MessengerPage[], message: WidgetMessage): MessengerPage[] {
  const beginsAfter = ({ messages: [first] }: MessengerPage) => !first || standsAfter(first, message);
  let place = pages.length - 1;
  while (place > 0 && beginsAfter(pages[place]!)) place--;
  const page = pages[place]!;
  // A message older than all the existing ones will load later, together with its neighbours.
  if (page.hasPrev && page.messages.length > 0 && beginsAfter(page) && !isUnsent(message)) return pages;
  const changed = { ...page, messages: withMessage(page.messages, message) };
  return pages.map((each) => (each === page ? changed : each));
}

/**
 * The newest known message in the chat, or "0" if the chat is empty. Undefined if the end of the chat hasn't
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
