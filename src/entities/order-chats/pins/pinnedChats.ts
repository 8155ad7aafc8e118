// Pinned chats are only stored on this device. So are unpinned ones, so that the app doesn't pin them again
// automatically.
import { attempt } from '@core/logger';
import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';

const lists = {
  pinned: { prefix: 'PINNED_CHATS_FOR_ORDER_', name: 'PinnedChatsForOrder' },
  unpinned: { prefix: 'UNPINNED_CHATS_FOR_ORDER_', name: 'UnpinnedChatsForOrder' },
};
type List = keyof typeof lists;

const about = (action: string, orderId: string) => ({
  tags: ['@storage', '#pinnedChats'],
  event: { action },
  velto: { order: { id: orderId } },
});

async function getChatIds(list: List, orderId: string): Promise<string[]> {
  const { prefix, name } = lists[list];
  const read = async () => {
    const ids: unknown = JSON.parse((await keyValue.get(prefix + orderId)) || '[]');
    if (!Array.isArray(ids)) throw new TypeError('The record is no list');
    return ids;
  };
  return (await attempt(read, about(`get${name}`, orderId), `Failed to load ${list} chats`)) ?? [];
}

async function saveChatIds(list: List, orderId: string, chatIds: string[]): Promise<void> {
  const { prefix, name } = lists[list];
  const key = prefix + orderId;
  await attempt(
    () => (chatIds.length > 0 ? keyValue.set(key, JSON.stringify(chatIds)) : keyValue.remove(key)),
    about(`save${name}`, orderId),
    `Failed to save ${list} chats`,
  );
}

/** Reads and changes run one after another, so that no change is lost. */
const inTurn = takeTurns();

type Lists = [pinned: string[], unpinned: string[]];

const readLists = (orderId: string): Promise<Lists> =>
  Promise.all([getChatIds('pinned', orderId), getChatIds('unpinned', orderId)]);

export const getPinsOf = (orderId: string): Promise<Lists> => inTurn(() => readLists(orderId));

export type Toggle = { orderId: string; chatId: string; isPinned: boolean };

/** Returns both lists after the change, even if they could not be stored. */
export const toggleChatIsPinned = ({ orderId, chatId, isPinned }: Toggle): Promise<Lists> =>
  inTurn(async () => {
    const [pinned, unpinned] = await readLists(orderId);
    const put = async (list: List, ids: string[], isIn: boolean) => {
      if (ids.includes(chatId) === isIn) return ids;
      const changed = isIn ? [...ids, chatId] : ids.filter((id) => id !== chatId);
      await saveChatIds(list, orderId, changed);
      return changed;
    };
    return Promise.all([put('pinned', pinned, isPinned), put('unpinned', unpinned, !isPinned)]);
  });
