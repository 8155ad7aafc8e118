type Reply = {
  lastMessageId?: string | null;
  profile: { id: string };
};

export const selectRepliesWithLastMessage = <Base extends Reply>(replies: readonly Base[]): Base[] =>
  replies.filter(({ lastMessageId }) => lastMessageId);

/** Who writes a first reply stands among those who have replied. Nobody is there twice. */
export function getMergedReplies<Base extends Reply, Writing extends Reply>(
  baseReplies: readonly Base[],
  writingReplies: readonly Writing[],
): (Base | Writing)[] {
  const replied = selectRepliesWithLastMessage(baseReplies);
  const ids = new Set(replied.map(({ profile }) => profile.id));
  return [...replied, ...writingReplies.filter(({ profile }) => !ids.has(profile.id))];
}

/** Of one specialist's reply, or of all. */
export function selectOrderUnreadMessagesCount(
  replies: readonly (Reply & { unreadMessagesCount?: number })[],
  profileId?: string,
): number {
  if (profileId) return replies.find(({ profile }) => profile.id === profileId)?.unreadMessagesCount ?? 0;
  return replies.reduce((sum, { unreadMessagesCount = 0 }) => sum + unreadMessagesCount, 0);
}
