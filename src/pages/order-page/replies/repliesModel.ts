type Reply = {
  lastMessageId?: string | null;
  profile: { id: string };
};

export const selectRepliesWithLastMessage = <Base extends Reply>(replies: readonly Base[]): Base[] =>
  replies.filter(({ lastMessageId }) => lastMessageId);

/** Adds specialists who are writing their first reply to those who have replied, without duplicates. */
export function getMergedReplies<Base extends Reply, Writing extends Reply>(
  baseReplies: readonly Base[],
  writingReplies: readonly Writing[],
): (Base | Writing)[] {
  const replied = selectRepliesWithLastMessage(baseReplies);
  const ids = new Set(replied.map(({ profile }) => profile.id));
  return [...replied, ...writingReplies.filter(({ profile }) => !ids.has(profile.id))];
}

/** For one specialist's reply, or for all. */
export function selectOrderUnreadMessagesCount(
  replies: readonly (Reply & { unreadMessagesCount?: number })[],
  profileId?: string,
): number {
  if (profileId) return replies.find(({ profile }) => profile.id === profileId)?.unreadMessagesCount ?? 0;
  return replies.reduce((sum, { unreadMessagesCount = 0 }) => sum + unreadMessagesCount, 0);
}
