import { useMemo } from 'react';
import type { ChatUser } from '../api/records';
import { buildEnrichMessages, type EnrichOptions, type MessagePages, type Messages } from './enrichMessages';

const none: Messages = [];

const isPaged = (messages: Messages | MessagePages): messages is MessagePages =>
  messages[0] !== undefined && 'messages' in messages[0];

/**
 * A chat's messages as the customer sees them. Empty until the customer is known. In a long chat, pass its pages: only those
 * that have changed are processed again.
 */
export function useEnrichedMessages(
  messages: Messages | MessagePages = none,
  currentUser: ChatUser | undefined,
  options: EnrichOptions,
): Messages {
  const enrich = useMemo(
    () => currentUser && buildEnrichMessages(currentUser, options),
    [currentUser, options],
  );
  return useMemo(() => {
    if (!enrich || messages.length === 0) return none;
    return enrich(isPaged(messages) ? messages : [{ messages }]);
  }, [enrich, messages]);
}
