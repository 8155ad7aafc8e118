// Which chats the customer has pinned is known on this device only. What they unpinned is kept too, so that the app does
// not pin it again by itself.
import { type LogFetcher, logger } from '@core/logger';
import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';

const lists = {
  pinned: { prefix: 'PINNED_CHATS_FOR_ORDER_', name: 'PinnedChatsForOrder' },
  unpinned: { prefix: 'UNPINNED_CHATS_FOR_ORDER_', name: 'UnpinnedChatsForOrder' },
};
type List = keyof typeof lists;

type OrderOfChats = { orderId: string; logFetchers?: LogFetcher[] };

/** Screens go on without the storage, so its failures are only logged. */
const report = (error: unknown, action: string, message: string, logFetchers?: LogFetcher[]) =>
  logger.error({ error, tags: ['@storage', '#pinnedChats'], event: { action } }, message, logFetchers);

async function getChatIds(list: List, { orderId, logFetchers }: OrderOfChats): Promise<string[]> {
  const { prefix, name } = lists[list];
  try {
    const ids: unknown = JSON.parse((await keyValue.get(prefix + orderId)) || '[]');
    if (!Array.isArray(ids)) throw new TypeError('The record is no list');
    return ids;
  } catch (error) {
    report(error, `get${name}`, `Failed to load ${list} chats`, logFetchers);
    return [];
  }
}

async function saveChatIds(
  list: List,
  chatIds: string[],
  { orderId, logFetchers }: OrderOfChats,
): Promise<void> {
  const { prefix, name } = lists[list];
  const key = prefix + orderId;
  try {
    await (chatIds.length > 0 ? keyValue.set(key, JSON.stringify(chatIds)) : keyValue.remove(key));
  } catch (error) {
    report(error, `save${name}`, `Failed to save ${list} chats`, logFetchers);
  }
}

/** Whoever reads or changes the lists waits for those who came before, so that no change is lost. */
const inTurn = takeTurns();

type Pins = [pinned: string[], unpinned: string[]];

const readPins = (order: OrderOfChats): Promise<Pins> =>
  Promise.all([getChatIds('pinned', order), getChatIds('unpinned', order)]);

export const getPins = (order: OrderOfChats): Promise<Pins> => inTurn(() => readPins(order));

export type Toggle = OrderOfChats & { chatId: string; isPinned: boolean };

/** Gives both lists as they are then, even if they could not be stored. */
export const toggleChatIsPinned = ({ chatId, isPinned, ...order }: Toggle): Promise<Pins> =>
  inTurn(async () => {
    const [pinned, unpinned] = await readPins(order);
    const put = async (list: List, ids: string[], isIn: boolean) => {
      if (ids.includes(chatId) === isIn) return ids;
      const changed = isIn ? [...ids, chatId] : ids.filter((id) => id !== chatId);
      await saveChatIds(list, changed, order);
      return changed;
    };
    return Promise.all([put('pinned', pinned, isPinned), put('unpinned', unpinned, !isPinned)]);
  });
