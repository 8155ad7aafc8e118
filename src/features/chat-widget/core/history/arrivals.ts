// Matches messages written here with the server's copies. A copy can arrive in the response, through the socket or
// with a page, in any order, and sometimes long after the request seemed to have failed. It then replaces our own.
import { replaceEqualDeep } from '@tanstack/react-query';
import { isLaterId } from '@core/growingIds';
import type { WidgetMessage } from '../api/records';
import { isSameMessage, updateMessageKeys } from '../messages/sameMessage';
import {
  addMessage,
  changeMessages,
  dropMessage,
  findMessage,
  hasMessage,
  isUnsent,
  type MessengerPage,
  unsentIn,
} from './pages';

const isPhoto = ({ __typename }: WidgetMessage) => __typename === 'ImageMessage';

function looksLike(arrived: WidgetMessage, unsent: WidgetMessage): boolean {
  if (isPhoto(arrived) !== isPhoto(unsent) || arrived.author._id !== unsent.author._id) return false;
  // Photo messages stored on the device have lost their photos.
  if (unsent.images?.length === 0) return arrived.caption === unsent.caption;
  // The server may have hidden parts of the text, such as a phone number.
  return isSameMessage(arrived, unsent) || (!isPhoto(unsent) && arrived.rawText === unsent.rawText);
}

/** Whether a message from the server can be the one written here. A message without a mark was never sent. */
export const canBe = (arrived: WidgetMessage, unsent: WidgetMessage): boolean =>
  !isUnsent(arrived) &&
  unsent.$sentAfter !== undefined &&
  isLaterId(arrived._id, unsent.$sentAfter) &&
  !unsent.$others?.includes(arrived._id) &&
  looksLike(arrived, unsent);

/** Records in an unsent message which later ones look the same but are different. */
export const tellApart = (unsent: WidgetMessage, others: WidgetMessage[]): WidgetMessage =>
  others
    .filter((other) => canBe(other, unsent))
    .reduce((told, { _id }) => ({ ...told, $others: [...(told.$others ?? []), _id] }), unsent);

/** From now on, the server's message represents ours, and no other that looks the same. */
function takePlace(pages: MessengerPage[], unsent: WidgetMessage, arrived: WidgetMessage): MessengerPage[] {
  const placed = changeMessages(dropMessage(pages, unsent._id), [arrived._id], (message) => ({
    ...updateMessageKeys(message, unsent.$key),
    $ours: unsent,
  }));
  const rest = unsentIn(placed).map(({ _id }) => _id);
  return changeMessages(placed, rest, (other) => tellApart(other, [arrived]));
}

/** The server's copies of messages written here. */
export const arrivedIn = (pages: MessengerPage[]): WidgetMessage[] =>
  pages.flatMap(({ messages }) => messages.filter(({ $ours }) => $ours));

/** The oldest message that could be `unsent` and isn't matched with another one. */
function findArrived(pages: MessengerPage[], unsent: WidgetMessage): WidgetMessage | undefined {
  if (unsent.$sentAfter === undefined) return undefined;
  const isNew = ({ _id }: WidgetMessage) => isLaterId(_id, unsent.$sentAfter);
  const start = pages.findLastIndex(({ messages }) => !messages.some(isNew)) + 1;
  for (const { messages } of pages.slice(start)) {
    const found = messages.find((message) => message.$key === message._id && canBe(message, unsent));
    if (found) return found;
  }
  return undefined;
}

/** Messages being sent are matched first, because they are more likely to have just arrived. */
export function matchUnsent(pages: MessengerPage[]): MessengerPage[] {
  const unsent = unsentIn(pages);
  const isSending = ({ $state }: WidgetMessage) => $state === 'send';
  const inTurn = [...unsent.filter(isSending), ...unsent.filter((message) => !isSending(message))];
  return inTurn.reduce((matched, message) => {
    const arrived = findArrived(matched, message);
    return arrived ? takePlace(matched, message, arrived) : matched;
  }, pages);
}

/**
 * Replaces a message with the server's newer copy. It keeps its key, and so its row. An identical copy changes
 * nothing.
 */
const renew = (held: WidgetMessage, message: WidgetMessage): WidgetMessage =>
  replaceEqualDeep(held, {
    ...updateMessageKeys(message, held.$key),
    ...(held.$ours && { $ours: held.$ours }),
  });

/** Adds new and changed messages from the server. */
export function receive(pages: MessengerPage[], messages: WidgetMessage[]): MessengerPage[] {
  return messages.reduce(
    (received, message) =>
      hasMessage(received, message._id)
        ? changeMessages(received, [message._id], (held) => renew(held, message))
        : addMessage(received, message),
    pages,
  );
}

/**
 * Handles the response to a sent message, which clearly identifies it. If the message has already arrived in another
 * way, that copy is newer: it may have been read since.
 */
export function receiveAnswer(pages: MessengerPage[], $key: string, answer: WidgetMessage): MessengerPage[] {
  const received = hasMessage(pages, answer._id) ? pages : addMessage(pages, answer);
  const unsent = unsentIn(received).find((message) => message.$key === $key);
  if (!unsent) return matchUnsent(received);
  const mistaken = findMessage(received, answer._id)?.$ours;
  const placed = takePlace(received, unsent, answer);
  if (!mistaken) return placed;
  // This was matched with another message that looks the same. Whether that one has arrived is unknown.
  return addMessage(placed, tellApart({ ...mistaken, $state: 'error' }, arrivedIn(placed)));
}
