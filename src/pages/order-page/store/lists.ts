import type { Atom, Getter } from 'jotai';
import { equalizeArrays } from '@core/hooks';
import { sortMachineryItems } from '@entities/order';
import { atomWithEqualizer, createMapGetter, type Store } from './atoms';
import type { MachineryState, ReplyMain } from './orderData';

type Ids = Atom<readonly string[]>;
type AtomsById<Value> = ReadonlyMap<string, Atom<Value>>;
type Input = {
  lists: Readonly<
    Record<'allPrigs' | 'listing' | 'replies' | 'viewingWithProfile' | 'writingWithProfile', Ids>
  >;
  profiles: { pinned: AtomsById<{ isPinned: boolean }>; writing: AtomsById<{ writingTime: number }> };
  replies: { main: AtomsById<ReplyMain | null> };
  machinery: {
    main: AtomsById<MachineryState | null>;
    veer: AtomsById<{ hasInvitationFromVeer?: boolean | null }>;
  };
  page: { isPrepared: Atom<boolean> };
  store: Store;
};

/** If there are more specialists than this, the short list leaves out those who have replied. */
const MAX_WITH_REPLIES = 20;
const SHORT_LISTING = 5;

const list = ({ store }: Input, read: (get: Getter) => readonly string[]) =>
  atomWithEqualizer(read, store, equalizeArrays);

/** A new order shows no specialists at first, so that they don't appear before its screen has introduced them. */
const listWhenPrepared = (input: Input, read: (get: Getter) => readonly string[]) =>
  list(input, (get) => (get(input.page.isPrepared) ? read(get) : []));

/** Sorts IDs by what the specialists are doing. Unknown specialists are omitted. */
function sortByState(get: Getter, { machinery }: Input, profileIds: readonly string[]): string[] {
  const read = createMapGetter(get);
  return profileIds
    .flatMap((profileId) => {
      const state = read(machinery.main, profileId);
      return state ? [{ profileId, ...state }] : [];
    })
    .toSorted(sortMachineryItems)
    .map(({ profileId }) => profileId);
}

/** Specialists to whom the server sent the order automatically. */
export const getVeerPrigs = (input: Input) =>
  listWhenPrepared(input, (get) => {
    const read = createMapGetter(get);
    const { veer } = input.machinery;
    const invited = get(input.lists.allPrigs).filter((id) => read(veer, id).hasInvitationFromVeer);
    return sortByState(get, input, invited);
  });

/** Specialists who have viewed the order, then those viewing it right now. */
export const getViewedPrigs = (input: Input) =>
  listWhenPrepared(input, (get) => {
    const read = createMapGetter(get);
    const { main } = input.machinery;
    const viewed = get(input.lists.allPrigs).filter((id) => read(main, id)?.status === 'viewed');
    const viewing = get(input.lists.viewingWithProfile).filter((id) => !viewed.includes(id));
    return [...sortByState(get, input, viewed), ...viewing];
  });

type SortableReply = { isPinned: boolean; lastMessageTime?: string | number | null };

/** Pinned replies first, then the newest. */
export function getSortedReplies<Reply extends SortableReply>(replies: readonly Reply[]): Reply[] {
  const timeOf = ({ lastMessageTime }: Reply) => new Date(lastMessageTime ?? 0).getTime() || 0;
  return replies.toSorted((a, b) => Number(b.isPinned) - Number(a.isPinned) || timeOf(b) - timeOf(a));
}

/** Specialists who have replied, and those writing their first reply now. */
export const getRepliesWithWriting = (input: Input) =>
  list(input, (get) => {
    const read = createMapGetter(get);
    const { lists, profiles } = input;
    const replied = get(lists.replies).flatMap((profileId) => {
      const reply = read(input.replies.main, profileId);
      if (!reply?.lastMessageId || !reply.lastMessageText) return [];
      const { isPinned } = read(profiles.pinned, profileId);
      return [{ profileId, isPinned, lastMessageTime: reply.lastMessageTime }];
    });
    const writing = get(lists.writingWithProfile)
      .filter((id) => !replied.some(({ profileId }) => profileId === id))
      .map((profileId) => {
        const { writingTime } = read(profiles.writing, profileId);
        return { profileId, isPinned: false, lastMessageTime: writingTime };
      });
    return getSortedReplies([...replied, ...writing]).map(({ profileId }) => profileId);
  });

export const getSortedAndSlicedListing = (input: Input & { lists: { veerPrigs: Ids } }) =>
  listWhenPrepared(input, (get) => {
    const read = createMapGetter(get);
    const { lists, machinery } = input;
    const all = [...new Set([...get(lists.listing), ...get(lists.veerPrigs)])];
    const candidates =
      all.length > MAX_WITH_REPLIES ? all.filter((id) => !get(lists.replies).includes(id)) : all;
    return candidates
      .map((profileId) => ({ profileId, ...read(machinery.main, profileId) }))
      .toSorted(sortMachineryItems)
      .slice(0, SHORT_LISTING)
      .map(({ profileId }) => profileId);
  });

export function getListsSelectors(input: Input) {
  const veerPrigs = getVeerPrigs(input);
  return {
    veerPrigs,
    viewedPrigs: getViewedPrigs(input),
    repliesWithWriting: getRepliesWithWriting(input),
    sortedAndSlicedListing: getSortedAndSlicedListing({ ...input, lists: { ...input.lists, veerPrigs } }),
  };
}
