import { useMemo } from 'react';
import type { ChatUser, WidgetMessage } from '../api/records';
import { buildEnrichMessages, type EnrichOptions, type MessagePages } from './enrichMessages';

const none: readonly WidgetMessage[] = [];

/** A chat's messages as the customer sees them. Empty until the customer is known. */
export function useEnrichedMessages(
  pages: MessagePages | undefined,
  currentUser: ChatUser | undefined,
  options: EnrichOptions,
): readonly WidgetMessage[] {
  const enrichMessages = useMemo(
    () => currentUser && buildEnrichMessages(currentUser, options),
    [currentUser, options],
  );
  return useMemo(() => (pages && enrichMessages?.(pages)) ?? none, [enrichMessages, pages]);
}
