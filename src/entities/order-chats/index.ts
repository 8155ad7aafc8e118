export {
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
export { ChatActionTogglePinChat } from './pins/ChatActionTogglePinChat';
export { usePinnedChats } from './pins/usePinnedChats';
