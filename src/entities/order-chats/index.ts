export { ChatActions } from './actions/ChatActions';
export { useChatAdditionalActions, useMessengerChatsActions } from './actions/chatActionsQuery';
export { chatActionKey, createUseChatAdditionalAction } from './actions/createUseChatAction';
export {
  useCancelChosenSpecAction,
  useOrderChatAction,
  useUpdateChosenSpecialistAction,
} from './actions/useOrderChatAction';
export { BannedProfileCard } from './banned/BannedProfileCard';
export { BannedProfileFooter } from './banned/BannedProfileFooter';
export { BannedStateSelectedSpec } from './banned/BannedStateSelectedSpec';
export { BannedStateView } from './banned/BannedStateView';
export { useAnalytics } from './banned/useAnalytics';
export type { SelectedSpecialistRouter } from './banned/selectedSpecialistRouter';
export { type BannedProfileInfo, useBannedProfileObserver } from './banned/useBannedProfileObserver';
export { ActionCancelChosenSpec } from './menu/ActionCancelChosenSpec';
export { ActionChooseSpec } from './menu/ActionChooseSpec';
export { ActionLeaveReview } from './menu/ActionLeaveReview';
export { ActionSendMessage } from './menu/ActionSendMessage';
export {
  ActionCallSpec,
  ActionComplainAboutProfile,
  ActionComplainAboutReview,
  ActionOpenProfile,
} from './menu/PlainActions';
export { newMessagesText } from './newMessagesText';
export { OrderRepliesCardBadges } from './OrderRepliesCardBadges';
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
export { useWritingZayavkas } from './useWritingZayavkas';
export { useWritingReplies, type WritingReply } from './useWritingReplies';
