type Loaded = { isLoading: boolean; isInvalid: boolean; messagesLength: number };

/** Which state of the chat to show. */
export function getChatState({ isLoading, isInvalid, messagesLength }: Loaded) {
  if (isLoading) return 'loading';
  if (isInvalid) return 'error';
  return messagesLength === 0 ? 'empty' : 'loaded';
}

/** Empty if nothing is unread. */
export function getUnreadsBadge(count = 0): string {
  if (count > 9) return '9+';
  return count ? String(count) : '';
}
