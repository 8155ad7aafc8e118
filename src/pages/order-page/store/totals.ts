import { type Atom, atom } from 'jotai';
import { equalizeFields } from '@core/hooks';
import { canShowPrigsByCount, getSimpleStatus } from '@entities/order';
import { atomWithEqualizer, createMapGetter, type Store } from './atoms';

type Replies = {
  repliesCountWithMessageFromSpec: Atom<number>;
  repliesUnreadMessages: ReadonlyMap<string, Atom<{ unreadMessageCount: number }>>;
  listsReplies: Atom<readonly string[]>;
};

export const getRepliesHasChats = ({ listsReplies }: Replies) => atom((get) => get(listsReplies).length > 0);

export const getRepliesHasChatWithMessageFromSpec = ({ repliesCountWithMessageFromSpec }: Replies) =>
  atom((get) => get(repliesCountWithMessageFromSpec) > 0);

export const getRepliesHasMoreThanOneChatWithMessageFromSpec = ({
  repliesCountWithMessageFromSpec,
}: Replies) => atom((get) => get(repliesCountWithMessageFromSpec) > 1);

export const getRepliesUnreadMessageCount = ({ repliesUnreadMessages, listsReplies }: Replies) =>
  atom((get) => {
    const read = createMapGetter(get);
    return get(listsReplies).reduce(
      (sum, profileId) => sum + read(repliesUnreadMessages, profileId).unreadMessageCount,
      0,
    );
  });

export const getRepliesTotalSelectors = (replies: Replies) => ({
  hasChats: getRepliesHasChats(replies),
  hasChatWithMessageFromSpec: getRepliesHasChatWithMessageFromSpec(replies),
  hasMoreThanOneChatWithMessageFromSpec: getRepliesHasMoreThanOneChatWithMessageFromSpec(replies),
  unreadMessageCount: getRepliesUnreadMessageCount(replies),
});

export const getOrderSelectors = ({
  orderStatus,
  orderInBoInfo,
  orderIsBeingPublished,
  store,
}: {
  orderStatus: Atom<{ status: string | null } | null>;
  orderInBoInfo: Atom<{ isInBo: boolean } | null>;
  orderIsBeingPublished: Atom<boolean>;
  store: Store;
}) => ({
  simpleStatus: atomWithEqualizer(
    (get) => {
      const isPublished = get(orderInBoInfo)?.isInBo || get(orderIsBeingPublished);
      return { simpleStatus: getSimpleStatus(Number(get(orderStatus)?.status) || 0, isPublished) };
    },
    store,
    equalizeFields(['simpleStatus']),
  ),
});

type Invited = { lists: { veerPrigs: Atom<readonly string[]> } };

export const getHasEnoughVeerPrigs = ({ lists }: Invited) =>
  atom((get) => canShowPrigsByCount(get(lists.veerPrigs).length));

export const getMachineryTotalSelectors = (input: Invited) => ({
  hasEnoughVeerPrigs: getHasEnoughVeerPrigs(input),
});
