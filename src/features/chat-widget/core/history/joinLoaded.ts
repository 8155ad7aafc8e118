// The cache builds a list of pages from those it had when loading began. Only the newer list contains messages that
// arrived or were written in the meantime, so the loaded page is extracted and merged into that one.
import { isLaterId } from '@core/growingIds';
import type { WidgetMessage } from '../api/records';
import { matchUnsent, receive } from './arrivals';
import {
  addMessage,
  type ChatHistory,
  hasMessage,
  type HistoryChange,
  isUnsent,
  type MessengerPage,
  unsentIn,
} from './pages';

/**
 * A page from the server, the failed messages stored on the device, and the changes since the page was requested.
 */
export type LoadedPage = MessengerPage & { failed: WidgetMessage[]; revisions: HistoryChange[] };

export const isLoaded = (page: MessengerPage): page is LoadedPage => 'failed' in page;

function withoutUnsent(page: MessengerPage): MessengerPage {
  return page.messages.some(isUnsent)
    ? { ...page, messages: page.messages.filter((message) => !isUnsent(message)) }
    : page;
}

const isAfter = (id: string | undefined) => (message: WidgetMessage) => isLaterId(message._id, id);

/** Merges a loaded page with existing messages, omitting those that an earlier page contains. */
function merge(page: MessengerPage, messages: WidgetMessage[], earlier: MessengerPage[]): MessengerPage {
  const isNew = ({ _id }: WidgetMessage) => !hasMessage(earlier, _id);
  // Treated as the first page. Otherwise, messages older than the existing ones would be rejected.
  const [merged] = receive([{ ...page, hasPrev: false, messages }], page.messages.filter(isNew));
  return { ...merged!, hasPrev: page.hasPrev };
}

/** Messages that arrived separately after the newest loaded one move to the page that continues from there. */
function joinNewer(held: MessengerPage[], page: MessengerPage): MessengerPage[] {
  const front = held.at(-1)!;
  const isNewer = isAfter(front.loaded?.last);
  const newer = front.messages.filter(isNewer);
  const rest = newer.length > 0 ? front.messages.filter((message) => !isNewer(message)) : front.messages;
  const earlier = [...held.slice(0, -1), rest === front.messages ? front : { ...front, messages: rest }];
  return [...earlier, merge(page, newer, earlier)];
}

function joinOlder(held: MessengerPage[], page: MessengerPage): MessengerPage[] {
  if (held.length === 0) return [page];
  const messages = page.messages.filter(({ _id }) => !hasMessage(held, _id));
  return [{ ...page, hasNext: true, messages }, ...held];
}

/** Updates the newest page after a reload. Its messages stay, unless some may be missing in between. */
function renewNewest(held: MessengerPage[], page: MessengerPage): MessengerPage[] {
  const before = held.at(-1)!;
  const earlier = held.slice(0, -1);
  const isConnected = page.messages.some(({ _id }) => hasMessage([before], _id));
  const messages = isConnected ? before.messages : before.messages.filter(isAfter(page.loaded?.last));
  const renewed = merge(page, messages, earlier);
  const first = before.loaded?.first;
  return isConnected && first && isLaterId(page.loaded?.first, first)
    ? [...earlier, { ...renewed, hasPrev: before.hasPrev, loaded: { ...page.loaded, first } }]
    : [...earlier, renewed];
}

export function joinLoaded(held: ChatHistory | undefined, next: ChatHistory): ChatHistory {
  const index = next.pages.findIndex(isLoaded);
  if (index === -1) return next;
  const { failed, revisions, ...page } = next.pages[index] as LoadedPage;
  const heldPages = held?.pages ?? [];
  const sent = heldPages.map(withoutUnsent);
  const isFurther = next.pages.length > heldPages.length;
  const join = isFurther ? (index === 0 ? joinOlder : joinNewer) : renewNewest;

  const isKnown = ({ $key }: WidgetMessage) =>
    heldPages.some(({ messages }) => messages.some((message) => message.$key === $key));
  const unsent = [...unsentIn(heldPages), ...failed.filter((message) => !isKnown(message))];
  const pages = matchUnsent(unsent.reduce(addMessage, join(sent, page)));
  return {
    pageParams: next.pageParams,
    pages: revisions.reduce((revised, revise) => revise(revised), pages),
  };
}
