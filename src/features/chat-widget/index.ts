// What the app uses of the chats. `core` does what every chat does, and the other folders draw it on a phone.
export {
  CHAT_EVENTS,
  ChatClientProvider,
  type ChatEvent,
  type ChatEventLevel,
  type ChatEventListener,
  type ChatOptionsOverride,
  createDebugLogger,
  getFilesValidationErrorMessage,
  getWidgetQueriesPrefix,
  hasFormattedContent,
  hasImageContent,
  initChatClient,
  useChatActions,
  useNotifyIsTypingQuery,
  useSendMutationAdditionalVariables,
} from './core';
export { ChatRoot as Chat } from './chat/ChatRoot';
export type { ChatHandlers } from './handlers/mergeHandlers';
export { isPhoneAction } from './handlers/messageLinks';
export { ContextMenuPortalProvider as ChatContextMenuPortalProvider } from './menu/ContextMenuPortal';
export { AuthorName as DefaultAuthorName } from './message/AuthorName';
export { mergeChatOptions } from './options/mergeOptions';
export { StateLayout } from './states/StateLayout';
export { forgetUnsentMessages } from './storage/chatPersister';
