// Pinned chats are only stored on this device. So are unpinned ones, so that the app doesn't pin them again
// automatically.
import { attempt, type LogFetcher } from '@core/logger';
import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';

type LogInfo = { action: string; arrayType: 'pinned' | 'unpinned' };
type List = { orderId: string; prefix: string; logFetchers?: LogFetcher[]; logInfo: LogInfo };

const about = ({ orderId, logInfo: { action } }: List) => ({
  tags: ['@storage', '#pinnedChats'],
  event: { action },
  velto: { order: { id: orderId } },
});

async function getChatIdsForOrder(list: List): Promise<string[]> {
  const read = async () => {
    const ids: unknown = JSON.parse((await keyValue.get(list.prefix + list.orderId)) || '[]');
    if (!Array.isArray(ids)) throw new TypeError('The record is no list');
    return ids;
  };
  const failure = `Failed to load ${list.logInfo.arrayType} chats`;
  return (await attempt(read, about(list), failure, list.logFetchers)) ?? [];
}

async function saveChatIdsForOrder(list: List, chatIds: string[]): Promise<void> {
  const key = list.prefix + list.orderId;
  const save = () => (chatIds.length > 0 ? keyValue.set(key, JSON.stringify(chatIds)) : keyValue.remove(key));
  await attempt(save, about(list), `Failed to save ${list.logInfo.arrayType} chats`, list.logFetchers);
}

const reading = (prefix: string, logInfo: LogInfo) => (orderId: string, logFetchers?: LogFetcher[]) =>
  getChatIdsForOrder({ orderId, prefix, logFetchers, logInfo });
const saving =
  (prefix: string, logInfo: LogInfo) => (orderId: string, chatIds: string[], logFetchers?: LogFetcher[]) =>
    saveChatIdsForOrder({ orderId, prefix, logFetchers, logInfo }, chatIds);

// To change a list, use `toggleChatIsPinned`: it waits for changes that are already running.
const pinned = 'PINNED_CHATS_FOR_ORDER_';
const unpinned = 'UNPINNED_CHATS_FOR_ORDER_';
export const getPinnedChatsForOrder = reading(pinned, {
  action: 'getPinnedChatsForOrder',
  arrayType: 'pinned',
});
export const savePinnedChatsForOrder = saving(pinned, {
  action: 'savePinnedChatsForOrder',
  arrayType: 'pinned',
});
export const getUnpinnedChatsForOrder = reading(unpinned, {
  action: 'getUnpinnedChatsForOrder',
  arrayType: 'unpinned',
});
export const saveUnpinnedChatsForOrder = saving(unpinned, {
  action: 'saveUnpinnedChatsForOrder',
  arrayType: 'unpinned',
});

/** Reads and changes run one after another, so that no change is lost. */
const inTurn = takeTurns();

type Lists = [pinned: string[], unpinned: string[]];

const readLists = (orderId: string, logFetchers?: LogFetcher[]): Promise<Lists> =>
  Promise.all([getPinnedChatsForOrder(orderId, logFetchers), getUnpinnedChatsForOrder(orderId, logFetchers)]);

export const getPinsOf = (orderId: string, logFetchers?: LogFetcher[]): Promise<Lists> =>
  inTurn(() => readLists(orderId, logFetchers));

export type Toggle = { orderId: string; chatId: string; isPinned: boolean; logFetchers?: LogFetcher[] };

/** Returns both lists after the change, even if they could not be stored. */
export const toggleChatIsPinned = ({ orderId, chatId, isPinned, logFetchers }: Toggle): Promise<Lists> =>
  inTurn(async () => {
    const [pinnedIds, unpinnedIds] = await readLists(orderId, logFetchers);
    const put = async (saveIds: typeof savePinnedChatsForOrder, ids: string[], isIn: boolean) => {
      if (ids.includes(chatId) === isIn) return ids;
      const changed = isIn ? [...ids, chatId] : ids.filter((id) => id !== chatId);
      await saveIds(orderId, changed, logFetchers);
      return changed;
    };
    return Promise.all([
      put(savePinnedChatsForOrder, pinnedIds, isPinned),
      put(saveUnpinnedChatsForOrder, unpinnedIds, !isPinned),
    ]);
  });
