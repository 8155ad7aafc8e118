// What the app uses of the chats. `core` does what every chat does, and the other folders draw it on a phone.
export {
  CHAT_EVENTS,
  ChatClientProvider,
  type ChatEvent,
  type ChatEventLevel,
  type ChatEventListener,
  type ChatHandlers,
  type ChatOptionsOverride,
  createDebugLogger,
  getFilesValidationErrorMessage,
  getWidgetQueriesPrefix,
  hasFormattedContent,
  hasImageContent,
  initChatClient,
  isPhoneAction,
  useChatActions,
  useNotifyIsTypingQuery,
  useSendMutationAdditionalVariables,
} from './core';
export { ChatRoot as Chat } from './chat/ChatRoot';
export { ContextMenuPortalProvider as ChatContextMenuPortalProvider } from './menu/ContextMenuPortal';
export { AuthorName as DefaultAuthorName } from './message/AuthorName';
export { mergePublicOptions as mergeChatOptions } from './options/mergeOptions';
export { StateLayout } from './states/StateLayout';
export { forgetUnsentMessages } from './storage/chatPersister';
