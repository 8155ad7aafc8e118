import { type Atom, atom, useStore } from 'jotai';
import { equalizeFields, usePersistCallback } from '@core/hooks';
import type { OrderReply } from '@entities/order-chats';
import { addMapAtomIfNotExist, createMapGetter, type Store, updateAtom, updateMapAtom } from './atoms';
import { useOrderDataContext } from './context';
import type { OrderDataContextValue } from './orderData';

type Groups = Pick<OrderDataContextValue, 'replies' | 'profiles' | 'chats'>;

/** Stores a specialist's reply. The specialist must already be in the store. */
export function setReply({
  replies,
  profiles,
  chats,
  profileId: key,
  data: reply,
  store,
}: Groups & { profileId: string; data: OrderReply; store: Store }): void {
  const { chatId, profileChatUserId, lastMessage, lastMessageId, lastMessageTime, lastMessageText } = reply;
  const lastMessageAuthorId = lastMessage?.authorId;
  updateMapAtom({
    map: replies.main,
    key,
    data: { profileId: key, lastMessageId, lastMessageTime, lastMessageText, lastMessageAuthorId },
    equalize: equalizeFields(['lastMessageId', 'lastMessageTime']),
    store,
  });
  updateMapAtom({
    map: replies.chat,
    key,
    data: { chatId, chatProfileId: profileChatUserId },
    equalize: equalizeFields(['chatId', 'chatProfileId']),
    store,
  });
  if (profileChatUserId && profileChatUserId === lastMessageAuthorId) {
    const related = profiles.orderRelated.get(key);
    if (!related) throw new Error(`no oldOrderRelatedAtom with key ${key}`);
    updateAtom({
      atom: related,
      data: { ...store.get(related), hasZayavkaForOrder: true },
      equalize: equalizeFields(['hasZayavkaForOrder']),
      store,
    });
  }
  addMapAtomIfNotExist({ map: chats.profile, key: chatId, data: { profileId: key } });
  addMapAtomIfNotExist({ map: chats.unreadMessageCount, key: chatId, data: { unreadMessageCount: 0 } });
  setReplySelectors({ replies, chats, profileId: key });
}

type Unread = Pick<Groups, 'replies' | 'chats'> & { profileId: string };

export function setReplySelectors({ replies, chats, profileId }: Unread): void {
  if (!replies.unreadMessageCount.has(profileId))
    replies.unreadMessageCount.set(profileId, getReplyUnreadMessages({ replies, chats, profileId }));
}

export const getReplyUnreadMessages = ({
  replies,
  chats,
  profileId,
}: Unread): Atom<{ unreadMessageCount: number }> =>
  atom((get) => {
    const read = createMapGetter(get);
    const chatId = read(replies.chat, profileId)?.chatId;
    if (!chatId) throw new Error('no chat id');
    return read(chats.unreadMessageCount, chatId);
  });

export function useSetReply() {
  const context = useOrderDataContext();
  const store = useStore();
  return usePersistCallback((profileId: string, data: OrderReply) =>
    setReply({ ...context, store, profileId, data }),
  );
}
