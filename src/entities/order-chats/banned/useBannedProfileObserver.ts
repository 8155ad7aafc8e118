import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useEventSubscribe } from '@core/event-bus';
import { usePersistCallback } from '@core/hooks';
import { nonNullable } from '@core/nonNullable';
import { makeRandomId } from '@platform/random-id';
import { type OrderReply, selectReply } from '../reply';
import { changeShownProfiles, shownProfiles } from './shownProfiles';

/** The details of a blocked specialist shown in the warning. */
export type BannedProfile = {
  id: string;
  name?: string | null;
  avatar: string | null;
  reviewsCount?: number | null;
};

export type BannedProfileInfo = {
  profile: BannedProfile;
  chatId: string;
  onlineStatusText: string | null;
};

type Options = {
  orderId?: string;
  /** The specialists to watch. */
  profileIds?: readonly string[];
  /** Opens the warning. */
  onNavigateToBannedProfileCallback?: (info: BannedProfileInfo) => void;
  /** Whether the warning may open automatically. This also requires an order. */
  readyToOpenBannedProfile?: boolean;
  /** Called once per specialist. */
  onProfileBannedCallback?: (info: BannedProfileInfo) => void;
  readyToCallProfileBannedCallback?: boolean;
};

/** Detects from chat updates that a specialist has been blocked, and warns the customer once. */
export function useBannedProfileObserver({
  orderId,
  profileIds = [],
  onNavigateToBannedProfileCallback,
  readyToOpenBannedProfile = false,
  onProfileBannedCallback,
  readyToCallProfileBannedCallback = false,
}: Options) {
  const cache = useQueryClient();
  const { isSuccess: isLoaded } = useQuery({ ...shownProfiles, notifyOnChangeProps: ['isSuccess'] });
  const subscribe = useEventSubscribe();
  const [subscriberKey] = useState(() => `chats/useBannedProfileObserver/${makeRandomId()}`);
  const latestReplies = useRef<OrderReply[]>([]);
  const reportedIds = useRef(new Set<string>());

  const setShownBannedProfile = usePersistCallback((id: string) => {
    void changeShownProfiles(cache, (ids) => (ids.includes(id) ? ids : [...ids, id]));
  });

  /** If the specialist is blocked again, the customer should be warned again. */
  const updateNotBannedProfiles = usePersistCallback((ids: string[] = []) =>
    changeShownProfiles(cache, (shown) => shown.filter((id) => !ids.includes(id))),
  );

  /** Opens the warning, even if the customer has seen it before. */
  const showBannedProfile = usePersistCallback((info: BannedProfileInfo) => {
    onNavigateToBannedProfileCallback?.(info);
    setShownBannedProfile(info.profile.id);
  });

  /** Warns about one specialist at a time: the next warning opens when the customer returns to the screen. */
  const observe = usePersistCallback(() => {
    if (!isLoaded) return;
    const watched = latestReplies.current.filter(({ profile }) => profileIds.includes(profile.id));
    void updateNotBannedProfiles(watched.flatMap(({ profile }) => (profile.isBanned ? [] : profile.id)));
    const shownIds = cache.getQueryData(shownProfiles.queryKey) ?? [];
    const banned = watched.find(({ profile }) => profile.isBanned && !shownIds.includes(profile.id));
    if (!banned) return;
    const { chatId, profile } = banned;
    const info = { profile, chatId, onlineStatusText: profile.onlineStatusText };
    if (readyToOpenBannedProfile && orderId) showBannedProfile(info);
    if (readyToCallProfileBannedCallback && !reportedIds.current.has(profile.id)) {
      reportedIds.current.add(profile.id);
      onProfileBannedCallback?.(info);
    }
  });

  useEffect(
    () =>
      subscribe('chats:update', subscriberKey, ({ chats }) => {
        latestReplies.current = chats.map(selectReply).filter(nonNullable);
        observe();
      }),
    [subscribe, subscriberKey, observe],
  );
  useEffect(observe, [
    observe,
    isLoaded,
    orderId,
    readyToOpenBannedProfile,
    readyToCallProfileBannedCallback,
  ]);

  return { setShownBannedProfile, showBannedProfile, updateNotBannedProfiles };
}
