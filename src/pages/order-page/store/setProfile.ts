import { useStore } from 'jotai';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { equalizeFields, usePersistCallback } from '@core/hooks';
import { getDefaultDescriptionForOrderProfileStatus, getOrderProfileStatus } from '@entities/order';
import { type ListingPriceList, type ProfileBadge, selectListingProfileGeoGroup } from '@entities/profile';
import {
  addMapAtomIfNotExist,
  atomWithEqualizer,
  createMapGetter,
  getMapAtom,
  type Store,
  updateMapAtom,
} from './atoms';
import { useOrderDataContext } from './context';
import type { OrderDataContextValue, ProfileStatus, StatusVariant } from './orderData';

/** A specialist as described by one of several sources, each of which provides different fields. */
export type ProfileRecord = {
  avatar?: string | null;
  shortName?: string | null;
  abbreviatedName?: string | null;
  gender?: string | null;
  reviewsCount?: number | null;
  averageReviewsRank?: string | null;
  isVrf?: boolean | null;
  isBanned?: boolean | null;
  onlineStatus?: { status?: string | null; text?: string | null } | null;
  isChosenForOrder?: boolean | null;
  isRefusedOrder?: boolean | null;
  orderRelated?: { hasZayavkaForOrder?: boolean | null } | null;
  geo?: Parameters<typeof selectListingProfileGeoGroup>[0];
  pricesTreePreview?: ListingPriceList | null;
  badges?: readonly (ProfileBadge | null)[] | null;
  trustBadges?: readonly (ProfileBadge | null)[] | null;
};
type Source = 'chat' | 'other';

type Target = Pick<OrderDataContextValue, 'profiles' | 'machinery' | 'lists' | 'replies'> & {
  store: Store;
  profileId: string;
};

const isPresent = <Value>(value: Value | null | undefined): value is Value => Boolean(value);

/**
 * The only way to add a specialist to the store. It creates every entry that lists and statuses read, so an ID may
 * be added to a list afterwards.
 */
export function setProfile({
  data,
  source = 'other',
  ...target
}: Target & { data: ProfileRecord; source?: Source }) {
  const { profiles, machinery, replies, store, profileId: key } = target;
  updateMapAtom({
    map: profiles.main,
    key,
    data: {
      id: key,
      avatar: resolveUrlWithoutProtocol(data.avatar),
      shortName: data.shortName,
      abbreviatedName: data.abbreviatedName,
      gender: data.gender,
      reviewsCount: data.reviewsCount,
      averageReviewsRank: data.averageReviewsRank,
      isVrf: data.isVrf,
    },
    store,
  });
  // Chats don't provide this, and may load first.
  const main = getMapAtom(store, profiles.main, key);
  if (!main.gender && data.gender) store.set(profiles.main.get(key)!, { ...main, gender: data.gender });
  const online = profiles.online.get(key);
  // Chats are notified immediately when somebody goes online or offline. The other sources only know the state at the
  // time of their request.
  if (!online || source === 'chat' || store.get(online)?.source !== 'chat')
    updateMapAtom({
      map: profiles.online,
      key,
      data: data.onlineStatus ? { ...data.onlineStatus, source } : null,
      equalize: equalizeFields(['status']),
      store,
    });
  const related = profiles.orderRelated.get(key);
  if (data.orderRelated || !related)
    updateMapAtom({
      map: profiles.orderRelated,
      key,
      data: {
        isChosenForOrder: data.isChosenForOrder,
        isRefusedOrder: data.isRefusedOrder,
        // Chats learn about a reply first. An outdated order record is sent again with every change to the order.
        hasZayavkaForOrder: Boolean(
          data.orderRelated?.hasZayavkaForOrder || (related && store.get(related).hasZayavkaForOrder),
        ),
      },
      equalize: equalizeFields(['isChosenForOrder', 'isRefusedOrder', 'hasZayavkaForOrder']),
      store,
    });
  updateMapAtom({
    map: profiles.banned,
    key,
    data: { isBanned: data.isBanned },
    equalize: equalizeFields(['isBanned']),
    store,
  });
  if (data.geo)
    addMapAtomIfNotExist({ map: profiles.geoGroup, key, data: selectListingProfileGeoGroup(data.geo) });
  if (data.pricesTreePreview)
    addMapAtomIfNotExist({ map: profiles.prices, key, data: data.pricesTreePreview });
  setBadges(target, data);
  addMapAtomIfNotExist({ map: profiles.writing, key, data: { writingTime: 0 } });
  addMapAtomIfNotExist({ map: profiles.viewing, key, data: { viewingTime: 0 } });
  addMapAtomIfNotExist({ map: machinery.main, key, data: null });
  addMapAtomIfNotExist({ map: machinery.veer, key, data: { hasInvitationFromVeer: false } });
  addMapAtomIfNotExist({ map: replies.main, key, data: null });
  addMapAtomIfNotExist({ map: replies.chat, key, data: null });
  setProfileSelectors(target);
}

/** Only the listing provides badges. A specialist already known from another source gets them here. */
function setBadges(
  { profiles, store, profileId: key }: Target,
  { badges, trustBadges }: ProfileRecord,
): void {
  const isFilled = (data: readonly unknown[], current: readonly unknown[]) =>
    data.length === 0 || current.length > 0;
  const equalize = isFilled;
  updateMapAtom({ map: profiles.badges, key, data: (badges ?? []).filter(isPresent), equalize, store });
  const trusted = (trustBadges ?? []).filter(isPresent);
  updateMapAtom({ map: profiles.trustBadges, key, data: trusted, equalize, store });
}

/** The specialist's status text, and whether their chat is pinned. */
export function setProfileSelectors({ profiles, lists, store, profileId, ...target }: Target): void {
  if (!profiles.orderStatus.has(profileId))
    profiles.orderStatus.set(profileId, getProfileStatus({ profiles, store, profileId, ...target }));
  if (!profiles.pinned.has(profileId))
    profiles.pinned.set(profileId, getProfilePinned({ lists, store, profileId }));
}

export const getProfilePinned = ({
  lists,
  store,
  profileId,
}: Pick<Target, 'lists' | 'store' | 'profileId'>) =>
  atomWithEqualizer(
    (get) => ({ isPinned: get(lists.pinned).includes(profileId) }),
    store,
    equalizeFields(['isPinned']),
  );

/** Compares what the customer would notice: if the time changes but the words stay the same, nothing renders. */
const equalizeStatuses = equalizeFields<never, ProfileStatus>([
  (status) => status.default.statusInfo.type,
  (status) => status.default.text,
  (status) => status.withUnverified.statusInfo.type,
  (status) => status.withUnverified.text,
]);

export const getProfileStatus = ({ profileId, profiles, machinery, replies, store }: Omit<Target, 'lists'>) =>
  atomWithEqualizer(
    (get): ProfileStatus => {
      const read = createMapGetter(get);
      const related = read(profiles.orderRelated, profileId);
      const online = read(profiles.online, profileId);
      const state = read(machinery.main, profileId);
      const unverified = read(profiles.badges, profileId).find(({ type }) => type === 'unverified');
      const { gender } = read(profiles.main, profileId);
      const facts = {
        isChosenForOrder: related.isChosenForOrder,
        isRefusedOrder: related.isRefusedOrder,
        hasZayavka: related.hasZayavkaForOrder,
        isOnline: online?.status === 'ONLINE',
        onlineStatusText: online?.text,
        isViewedOrder: state?.status === 'viewed',
        viewedOrderTime: state?.statusChangeTime,
        isViewingOrder: read(profiles.viewing, profileId).viewingTime !== 0,
        isWritingZayavka: read(profiles.writing, profileId).writingTime !== 0,
        hasNonEmptyChat: Boolean(read(replies.main, profileId)?.lastMessageId),
        gotOrder: read(machinery.veer, profileId).hasInvitationFromVeer,
        hasUnverifiedBadge: Boolean(unverified),
      };
      const describe = (statusInfo: StatusVariant['statusInfo']): StatusVariant => ({
        statusInfo,
        ...getDefaultDescriptionForOrderProfileStatus(statusInfo, gender),
      });
      const withUnverified = describe(
        getOrderProfileStatus({ ...facts, additionalAllowedTypes: ['unverified'] }),
      );
      const isUnverified = withUnverified.statusInfo.type === 'unverified';
      return {
        default: describe(getOrderProfileStatus(facts)),
        withUnverified: {
          ...withUnverified,
          text: (isUnverified && unverified?.text) || withUnverified.text,
        },
      };
    },
    store,
    equalizeStatuses,
  );

export function useSetProfile() {
  const data = useOrderDataContext();
  const store = useStore();
  return usePersistCallback((profileId: string, record: ProfileRecord, source?: Source) =>
    setProfile({ ...data, store, profileId, data: record, source }),
  );
}
