// Everything that a chat does, without what it looks like. The app only sees `index.ts`; screens of a chat may import
// from here.
export { useCallMessageActionMutation } from './actions/useCallMessageActionMutation';
export { useMessageActionHandler } from './actions/useMessageActionHandler';
export { initChatClient } from './api/chatClient';
export {
  ChatClientProvider,
  ChatContext,
  ChatPersistedStorageProvider,
  useChatClient,
  useChatContext,
} from './api/contexts';
export {
  getChatMessagesKey,
  getChatsKey,
  getMutationKey,
  getWidgetQueriesPrefix,
  isChatWidgetQuery,
} from './api/queryKeys';
export { useChatActions } from './chats/useChatActions';
export { useChatQuery, useMessengerChatsQuery } from './chats/useChatQuery';
export { useWidgetQueriesRefetch } from './chats/useWidgetQueriesRefetch';
export { usePersistedText } from './draft/usePersistedText';
export { CHAT_EVENTS } from './events/chatEvents';
export { createDebugLogger } from './events/createDebugLogger';
export { eventReporter } from './events/eventReporter';
export { useEventReporter } from './events/useEventReporter';
export { useFetcherLog } from './events/useFetcherLog';
export { isPhoneAction } from './handlers/messageLinks';
export { useDeleteMessageMutation } from './history/useDeleteMessageMutation';
export { useEditMessageMutation } from './history/useEditMessageMutation';
export { useMessagesQuery } from './history/useMessagesQuery';
export { useMessagesSubscription } from './history/useMessagesSubscription';
export { useReadMessagesMutation } from './history/useReadMessagesMutation';
export { useFailedMessages, useSendMessageMutation } from './history/useSendMessageMutation';
export { useSendMutationAdditionalVariables } from './history/useSendMutationAdditionalVariables';
export { useBatchFnCalls } from './list/useBatchFnCalls';
export { MESSAGE_ACTION_ATTRNAME } from './message/htmlTree';
export { getChatState, getUnreadsBadge } from './messages/chatState';
export { createStubMessage } from './messages/createStubMessage';
export { getDateString, getReadableDate, getReadableTime } from './messages/readableDates';
export { hasFormattedContent, hasImageContent } from './messages/sameMessage';
export { useEnrichedMessages } from './messages/useEnrichedMessages';
export { useFirstUnreadMessageId } from './messages/useFirstUnreadMessageId';
export {
  CENSORED_MESSAGE_STAMP,
  CENSORED_MESSAGE_TITLE,
  CONFIRM_CANCEL_EDIT_MESSAGE,
  CONFIRM_DELETE_MESSAGE,
  DEFAULT_DROPZONE_TEXT,
  EDITED_MESSAGE_STAMP,
} from './options/texts';
export { composeAlbum } from './photos/composeAlbum';
export { byteToMbyte, getFilesValidationErrorMessage, validateFiles } from './photos/validateFiles';
export { useSubscription } from './socket/useSubscription';
export { useNotifyIsTyping } from './typing/useNotifyIsTyping';
export { useNotifyIsTypingQuery, useNotifyIsTypingRtpEvent } from './typing/useNotifyIsTypingQuery';
export { isBlobImage, LIST_SCROLL_SPY_OFFSET, UNREAD_ELEMENT_ID } from './webPage';
export { usePersistCallback as usePersistentCallback } from '@core/hooks';
export { NBSP, plural } from '@core/russian';
export { ErrorBoundary, withErrorBoundary } from 'react-error-boundary';
