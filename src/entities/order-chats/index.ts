export { ChatActions } from './actions/ChatActions';
export { useChatAdditionalActions } from './actions/chatActionsQuery';
export { createUseChatAdditionalAction } from './actions/createUseChatAction';
export {
  useCancelChosenSpecAction,
  useOrderChatAction,
  useUpdateChosenSpecialistAction,
} from './actions/useOrderChatAction';
export { type BannedProfileInfo, useBannedProfileObserver } from './banned/useBannedProfileObserver';
export { ChatActionTogglePinChat } from './pins/ChatActionTogglePinChat';
export { usePinnedChats } from './pins/usePinnedChats';
export {
  type Chat,
  findProfileChatUser,
  getWithoutHiddenChats,
  type OrderReply,
  selectReply,
  selectReplyByChatId,
  selectReplyByProfileId,
} from './reply';
export {
  selectUnreadMessagesCount,
  selectUnreadMessagesMap,
  useMessengerUnreadMessagesCount,
} from './unreadMessages';
export { useMessengerChats, useReplies } from './useMessengerChats';
export { useWritingZayavkas, type WritingZayavka } from './useWritingZayavkas';
export { useWritingReplies, type WritingReply } from './useWritingReplies';
