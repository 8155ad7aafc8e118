import { isLaterId } from '@core/growingIds';
import type { WidgetMessage } from '../core';

/** Seeing a message means that everything above it has been seen too, however quickly it scrolled past. */
export function withEarlierUnread(shownIds: readonly string[], messages: readonly WidgetMessage[]): string[] {
  const ids = shownIds.toSorted((one, other) => (isLaterId(one, other) ? 1 : -1));
  const first = messages.findIndex(({ _id }) => _id === ids[0]);
  const earlier = messages.slice(0, Math.max(first, 0)).filter(({ isUnread }) => isUnread);
  return [...ids, ...earlier.map(({ _id }) => _id)];
}
