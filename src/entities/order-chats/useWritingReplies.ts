import { useEffect, useEffectEvent } from 'react';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { useWritingProfiles } from '@entities/order';
import type { OrderReply } from './reply';
import { useWritingZayavkas } from './useWritingZayavkas';

/** Stands among the replies while a specialist writes the first one. There is no chat yet. */
export type WritingReply = {
  innerType: 'writingZayavka';
  isTyping: true;
  isShowTypingDate: false;
  /** Since when the specialist has been writing: a date with its time. */
  lastMessageTime: string;
  lastMessage: { authorId: string };
  chatId?: undefined;
  lastMessageId?: undefined;
  messageCountByType?: undefined;
  profileChatUserId: null;
  profile: Omit<OrderReply['profile'], 'model'>;
};

/** Who writes a first reply to the order now. */
export function useWritingReplies(orderId: string): WritingReply[] {
  const writing = useWritingZayavkas(orderId);
  const ids = [...writing.keys()];
  const { data, isError, refetch } = useWritingProfiles(
    { ids },
    {
      enabled: ids.length > 0,
      // Who goes on writing stays in sight while another one is looked up.
      placeholderData: (previous) => previous,
    },
  );
  // After a failure nothing would be asked again while the same specialists go on.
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
