import { useEffect, useEffectEvent } from 'react';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { useWritingProfiles } from '@entities/order';
import type { OrderReply } from './reply';
import { useWritingZayavkas } from './useWritingZayavkas';

/** Shown among the replies while a specialist writes their first one, before there is a chat. */
export type WritingReply = {
  innerType: 'writingZayavka';
  isTyping: true;
  isShowTypingDate: false;
  /** When the specialist started writing, as a date and time. */
  lastMessageTime: string;
  lastMessage: { authorId: string };
  chatId?: undefined;
  lastMessageId?: undefined;
  messageCountByType?: undefined;
  profileChatUserId: null;
  profile: Omit<OrderReply['profile'], 'model'>;
};

/** The specialists who are currently writing their first reply to the order. */
export function useWritingReplies(orderId: string): WritingReply[] {
  const writing = useWritingZayavkas(orderId);
  const ids = [...writing.keys()];
  const { data, isError, refetch } = useWritingProfiles(
    { ids },
    {
      enabled: ids.length > 0,
      // Keeps showing specialists who are still writing while another one is loaded.
      placeholderData: (previous) => previous,
    },
  );
  // Without this, a failed request would never be repeated while the same specialists continue writing.
  const askAgain = useEffectEvent((goingOn: typeof writing) => {
    if (isError && goingOn.size > 0) void refetch();
  });
  useEffect(() => askAgain(writing), [writing]);
  return (data?.profiles ?? []).flatMap((profile) => {
    const since = profile && writing.get(profile.id);
    if (!since) return [];
    return {
      innerType: 'writingZayavka',
      isTyping: true,
      isShowTypingDate: false,
      lastMessageTime: new Date(since.firstWritingTime).toISOString(),
      lastMessage: { authorId: profile.id },
      profileChatUserId: null,
      profile: {
        id: profile.id,
        name: profile.name ?? '',
        shortName: profile.shortName,
        reviewsCount: profile.reviewsCount ?? 0,
        rank: profile.averageReviewsRank || null,
        avatar: resolveUrlWithoutProtocol(profile.avatar) || null,
        isOnline: profile.onlineStatus?.status === 'ONLINE',
        isBanned: profile.isBanned ?? false,
        isVerified: profile.isVrf ?? false,
        onlineStatusText: profile.onlineStatus?.text ?? null,
      },
    };
  });
}
