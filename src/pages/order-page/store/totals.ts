import { type Atom, atom } from 'jotai';
import { equalizeFields } from '@core/hooks';
import { canShowPrigsByCount, getSimpleStatus } from '@entities/order';
import { atomWithEqualizer, createMapGetter, type Store } from './atoms';

export const getRepliesTotalSelectors = ({
  repliesCountWithMessageFromSpec: count,
  repliesUnreadMessages,
  listsReplies,
}: {
  repliesCountWithMessageFromSpec: Atom<number>;
  repliesUnreadMessages: ReadonlyMap<string, Atom<{ unreadMessageCount: number }>>;
  listsReplies: Atom<readonly string[]>;
}) => ({
  hasChats: atom((get) => get(listsReplies).length > 0),
  hasChatWithMessageFromSpec: atom((get) => get(count) > 0),
  hasMoreThanOneChatWithMessageFromSpec: atom((get) => get(count) > 1),
  unreadMessageCount: atom((get) => {
    const read = createMapGetter(get);
    return get(listsReplies).reduce(
      (sum, profileId) => sum + read(repliesUnreadMessages, profileId).unreadMessageCount,
      0,
    );
  }),
});

export const getOrderSelectors = ({
  status,
  inBoInfo,
  isBeingPublished,
  store,
}: {
  status: Atom<{ status: string | null } | null>;
  inBoInfo: Atom<{ isInBo: boolean } | null>;
  isBeingPublished: Atom<boolean>;
  store: Store;
}) => ({
  simpleStatus: atomWithEqualizer(
    (get) => {
      const isPublished = get(inBoInfo)?.isInBo || get(isBeingPublished);
      return { simpleStatus: getSimpleStatus(Number(get(status)?.status) || 0, isPublished) };
    },
    store,
    equalizeFields(['simpleStatus']),
  ),
});

export const getMachineryTotalSelectors = ({ veerPrigs }: { veerPrigs: Atom<readonly string[]> }) => ({
  hasEnoughVeerPrigs: atom((get) => canShowPrigsByCount(get(veerPrigs).length)),
});
