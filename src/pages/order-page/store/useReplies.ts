import { useStore } from 'jotai';
import { useEffect } from 'react';
import { equalizeArrays, equalizeFields } from '@core/hooks';
import { logger } from '@core/logger';
import {
  type Chat,
  findProfileChatUser,
  getWithoutHiddenChats,
  selectReply,
  useMessengerChats,
  useMessengerUnreadMessagesCount,
  usePinnedChats,
} from '@entities/order-chats';
import { getMapAtomNullable, updateAtom, updateMapAtom } from './atoms';
import { useContextAtomValue, useContextMapAtomValueNullable, useOrderDataContext } from './context';
import { type ProfileRecord, useSetProfile } from './setProfile';
import { useSetReply } from './setReply';
import { useLoadState } from './useLoadState';

const ofProfile = ({ messageCountByType }: Pick<Chat, 'messageCountByType'>) =>
  messageCountByType?.find((count) => count?.type === 'PROFILE')?.value;

function hasMessageFromSpecialist(chat: Chat): boolean {
  const authorId = chat.users?.find(findProfileChatUser)?._id;
  return Boolean(authorId && chat.lastMessage?.authorId === authorId) || Boolean(ofProfile(chat));
}

/** A chat's specialist, as described by the chat. */
function toProfileRecord({ users, msngrEnrich }: Chat): ProfileRecord | undefined {
  const user = users?.find(findProfileChatUser);
  if (!user) return undefined;
  const { profile, status } = user;
  return {
    ...profile,
    avatar: msngrEnrich?.avatars?.avatar75x100 ?? null,
    reviewsCount: msngrEnrich?.reviewsCount ?? 0,
    isVrf: profile?.isVrf ?? false,
    isBanned: profile?.isBanned ?? false,
    onlineStatus: status ? { status, text: profile?.onlineStatus?.text ?? '' } : null,
  };
}

/** Copies the order's chats into the store: the replies, and the specialists who wrote them. */
export function useReplies(): void {
  const store = useStore();
  const { lists, page, repliesTotal } = useOrderDataContext();
  const setProfile = useSetProfile();
  const setReply = useSetReply();
  const relValue = useContextAtomValue(({ order }) => order.orderId);
  const { data, isFetching, error, refetch } = useMessengerChats(
    { relType: 'ORDER', relValue },
    { subscriptions: { withActual: true, withProfileStatus: true } },
  );

  useEffect(() => {
    if (!data) return;
    const chats = getWithoutHiddenChats(data.messengerChats);
    const replies = chats.flatMap((chat) => {
      const reply = selectReply(chat);
      const record = toProfileRecord(chat);
      return reply && record ? [{ reply, record }] : [];
    });
    for (const { reply, record } of replies) {
      setProfile(reply.profile.id, record, 'chat');
      setReply(reply.profile.id, reply);
    }
    const count = chats.filter(hasMessageFromSpecialist).length;
    store.set(repliesTotal.countWithMessageFromSpec, count);
    const chatsSimple = replies.map(({ reply }) => ({
      chatId: reply.chatId,
      profileId: reply.profile.id,
      lastMessageId: reply.lastMessageId,
      messageCountByTypeProfile: ofProfile(reply),
    }));
    logger.debug(
      { msgData: { aResultCount: count, chatsSimple } },
      'useReplies update messageCountByTypeProfile',
      store.get(page.logFetchers),
    );
    const visible = replies.filter(({ reply }) => reply.isVisible).map(({ reply }) => reply.profile.id);
    updateAtom({ atom: lists.replies, data: visible, equalize: equalizeArrays, store });
  }, [data, lists, page, repliesTotal, setProfile, setReply, store]);

  useLoadState(repliesTotal, { hasData: data !== undefined, isFetching, error, refetch });
}

export function useUnreadMessages(): void {
  const store = useStore();
  const map = useOrderDataContext(({ chats }) => chats.unreadMessageCount);
  const relValue = useContextAtomValue(({ order }) => order.orderId);
  const { data } = useMessengerUnreadMessagesCount(
    { relType: 'ORDER', relValue },
    { subscriptions: { withActual: true } },
  );
  useEffect(() => {
    for (const chat of data?.messengerChats ?? [])
      if (chat?._id)
        updateMapAtom({
          map,
          key: chat._id,
          data: { unreadMessageCount: chat.unreadMessageCount ?? 0 },
          equalize: equalizeFields(['unreadMessageCount']),
          store,
        });
  }, [data, map, store]);
}

/** Chats are pinned, but the screen shows specialists. */
export function usePinnedReplies(): void {
  const store = useStore();
  const { chats, lists } = useOrderDataContext();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  const [chosenId] = useContextAtomValue((data) => data.lists.chosen);
  const hasReplies = useContextAtomValue(({ repliesTotal }) => repliesTotal.hasChats);
  const isFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const chosenChat = useContextMapAtomValueNullable(({ replies }) => replies.chat, chosenId, [isFetched]);
  const logFetchers = useContextAtomValue(({ page }) => page.logFetchers);
  const { pinnedChats } = usePinnedChats({
    orderId,
    logFetchers,
    // The customer offered the order only to this specialist.
    initialChatId: isChosenScenario ? (chosenChat?.chatId ?? null) : null,
  });

  useEffect(() => {
    if (!hasReplies || !isFetched) return;
    const pinned = pinnedChats.flatMap(
      (chatId) => getMapAtomNullable(store, chats.profile, chatId)?.profileId ?? [],
    );
    updateAtom({ atom: lists.pinned, data: pinned, equalize: equalizeArrays, store });
  }, [pinnedChats, hasReplies, isFetched, chats, lists, store]);
}
