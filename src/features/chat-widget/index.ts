export { ChatClientProvider } from './api/contexts';
export { initChatClient } from './api/chatClient';
export { getWidgetQueriesPrefix } from './api/queryKeys';
export { ChatRoot as Chat } from './chat/ChatRoot';
export { useChatActions } from './chats/useChatActions';
export {
  CHAT_EVENTS,
  type ChatEvent,
  type ChatEventLevel,
  type ChatEventListener,
} from './events/chatEvents';
export { createDebugLogger } from './events/createDebugLogger';
export type { ChatHandlers } from './handlers/mergeHandlers';
export { isPhoneAction } from './handlers/messageLinks';
export { useSendMutationAdditionalVariables } from './history/useSendMutationAdditionalVariables';
export { ContextMenuPortalProvider as ChatContextMenuPortalProvider } from './menu/ContextMenuPortal';
export { AuthorName as DefaultAuthorName } from './message/AuthorName';
export { hasFormattedContent, hasImageContent } from './messages/sameMessage';
export type { ChatOptionsOverride } from './options/chatOptions';
export { mergeChatOptions } from './options/mergeOptions';
export { getFilesValidationErrorMessage } from './photos/validateFiles';
export { StateLayout } from './states/StateLayout';
export { forgetUnsentMessages } from './storage/chatPersister';
export { useNotifyIsTypingQuery } from './typing/useNotifyIsTypingQuery';
