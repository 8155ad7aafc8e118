import { useMemo, useState } from 'react';
import { equalizeFields, useSelect } from '@core/hooks';
import {
  type OrderReply,
  selectUnreadMessagesMap,
  useMessengerUnreadMessagesCount,
  usePinnedChats,
  useReplies,
  useWritingReplies,
  type WritingReply,
} from '@entities/order-chats';
import { getSortedReplies } from '../store/lists';
import { getMergedReplies, selectRepliesWithLastMessage } from './repliesModel';

type AnyReply = OrderReply | WritingReply;
type Marks = { isPinned: boolean; unreadMessagesCount: number };

const none: OrderReply[] = [];

const equalizer = equalizeFields<keyof (AnyReply & Marks), AnyReply & Marks>([
  'lastMessageId',
  'isPinned',
  'chatId',
  'unreadMessagesCount',
  'profile',
]);
const getKey = ({ chatId, profile }: AnyReply) => `${chatId}_${profile.id}`;

type Options = {
  orderId: string;
  /** This specialist's chat is pinned, unless the customer has unpinned it. */
  chosenProfileId?: string;
};

/** All replies to an order, as the server sends them. For screens without the order's store. */
export function useAllReplies({ orderId, chosenProfileId }: Options) {
  const query = useReplies(orderId);
  const replies = query.data ?? none;
  const writing = useWritingReplies(orderId);
  const chosen = chosenProfileId && replies.find(({ profile }) => profile.id === chosenProfileId);
  const { pinnedChats } = usePinnedChats({ orderId, initialChatId: chosen ? chosen.chatId : null });
  const { data: unread } = useMessengerUnreadMessagesCount(
    { relType: 'ORDER', relValue: orderId },
    {
      select: selectUnreadMessagesMap,
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true },
    },
  );

  const select = <Reply extends AnyReply>(reply: Reply): Reply & Marks => ({
    ...reply,
    isPinned: pinnedChats.includes(reply.chatId ?? ''),
    unreadMessagesCount: (reply.chatId && unread?.[reply.chatId]) || 0,
  });
  const baseReplies = useSelect<OrderReply, OrderReply & Marks>(
    { items: replies, select, equalizer, getKey },
    [unread, pinnedChats],
  );
  const writingReplies = useSelect<WritingReply, WritingReply & Marks>(
    { items: writing, select, equalizer, getKey },
    [pinnedChats],
  );
  const data = useMemo(
    () => getSortedReplies(getMergedReplies(baseReplies, writingReplies)),
    [baseReplies, writingReplies],
  );

  // The first response stays visible while another one is loading.
  const [isFetched, setFetched] = useState(query.isFetched);
  if (query.isFetched && !isFetched) setFetched(true);

  return {
    ...query,
    data,
    isFetched,
    baseReplies,
    writingReplies,
    usualReplies: selectRepliesWithLastMessage(baseReplies),
  };
}
