// What every chat does, without what it looks like. The folders next to this one draw it on a phone, and import from
// here; the app only sees `../index.ts`. Modules inside this folder import each other directly.
export {
  useBatchFnCalls,
  useChatActions,
  useChatClient,
  useChatContext,
  useEnrichedMessages,
  useEventReporter,
  useFailedMessages,
  useFetcherLog,
  useFirstUnreadMessageId,
  useMessageActionHandler,
  useMutateRef,
  useNotifyIsTyping,
  useOnUpdateLayoutEffect,
  usePersistedText,
  usePersistentCallback,
  useRtpState,
  useSendMutationAdditionalVariables,
  useSubscription,
  useVerboseDebug,
  useWidgetQueriesRefetch,
  useWidgetSenderState,
  useWidgetStorage,
} from './hooks';
export { isPhoneAction } from './actions/isPhoneAction';
export { useCallMessageActionMutation } from './actions/useCallMessageActionMutation';
export { initChatClient } from './api/chatClient';
export { ChatClientProvider, ChatContext, ChatPersistedStorageProvider } from './api/contexts';
export {
  getChatMessagesKey,
  getChatsKey,
  getMutationKey,
  getWidgetQueriesPrefix,
  isChatWidgetQuery,
} from './api/queryKeys';
export { MESSAGE_ACTION_ATTRNAME } from './api/records';
export { useChatJoinSubscription, useChatSubscription } from './chats/useChatSubscription';
export { useChatQuery, useMessengerChatsQuery } from './chats/useChatQuery';
export { CHAT_EVENTS } from './events/chatEvents';
export { createDebugLogger } from './events/createDebugLogger';
export { eventReporter } from './events/eventReporter';
export { initChatHandlersContext } from './handlers/initChatHandlersContext';
export { mergeCoreHandlers } from './handlers/mergeCoreHandlers';
export { useDeleteMessageMutation } from './history/useDeleteMessageMutation';
export { useEditMessageMutation } from './history/useEditMessageMutation';
export { useMessagesQuery } from './history/useMessagesQuery';
export { useMessagesSubscription } from './history/useMessagesSubscription';
export { useReadMessagesMutation } from './history/useReadMessagesMutation';
export { useSendMessageMutation } from './history/useSendMessageMutation';
export { getChatState, getUnreadsBadge } from './messages/chatState';
export { createStubMessage } from './messages/createStubMessage';
export { plural } from './messages/plural';
export { getDateString, getReadableDate, getReadableTime } from './messages/readableDates';
export { hasFormattedContent, hasImageContent } from './messages/sameMessage';
export { setGlobalTimezone } from './messages/setGlobalTimezone';
export { initChatOptionsContext } from './options/initChatOptionsContext';
export { mergeCoreOptions, mergeCorePublicOptions } from './options/mergeCoreOptions';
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
export { useNotifyIsTypingQuery, useNotifyIsTypingRtpEvent } from './typing/useNotifyIsTypingQuery';
export { isBlobImage, LIST_SCROLL_SPY_OFFSET, UNREAD_ELEMENT_ID } from './webPage';
export { pureMergeWith } from '@core/deepMerge';
export { noop } from '@core/noop';
export { NBSP } from '@core/russian';
export { ErrorBoundary, withErrorBoundary } from 'react-error-boundary';
export type { ChatClient } from './api/chatClient';
export type { ChatContextValue, ChatPersister } from './api/contexts';
export type { ChatProps } from './api/queryKeys';
export type { ChatUser, FormattedMessage, MessageAction, MessageImage, WidgetMessage } from './api/records';
export type { ChatEvent, ChatEventLevel, ChatEventListener } from './events/chatEvents';
export type { ChatHandlers } from './handlers/chatHandlers';
export type { ChatHistory, MessengerPage } from './history/pages';
export type {
  ChatOptions,
  ChatOptionsOverride,
  EmptyStateProps,
  ErrorStateProps,
  StateViewProps,
} from './options/chatOptions';
export type { AlbumImage } from './photos/composeAlbum';
