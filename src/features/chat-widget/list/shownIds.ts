import { isLaterId } from '@core/growingIds';
import type { WidgetMessage } from '../api/records';

/** Whoever has seen a message has seen what stands above it, too, however quickly that was scrolled by. */
export function withEarlierUnread(shownIds: readonly string[], messages: readonly WidgetMessage[]): string[] {
  const ids = shownIds.toSorted((one, other) => (isLaterId(one, other) ? 1 : -1));
  const first = messages.findIndex(({ _id }) => _id === ids[0]);
  const earlier = messages.slice(0, Math.max(first, 0)).filter(({ isUnread }) => isUnread);
  return [...ids, ...earlier.map(({ _id }) => _id)];
}
