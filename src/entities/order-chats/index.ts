export { ChatActions } from './actions/ChatActions';
export {
  type ChatActionId,
  checkActionsEndScenario,
  selectChatActions,
  selectChatAdditionalActions,
} from './actions/allowedActions';
export {
  useChatAdditionalActions,
  useMessengerChatsActions,
  useMessengerChatsActionsWithoutSubscriptions,
} from './actions/chatActionsQuery';
export {
  chatActionKey,
  createUseChatAction,
  createUseChatAdditionalAction,
} from './actions/createUseChatAction';
export {
  useCancelChosenSpecAction,
  useOrderChatAction,
  useUpdateChosenSpecialistAction,
} from './actions/useOrderChatAction';
export { ChatActionDocument, useChatActionMutation } from './api/ChatAction.generated';
export {
  ChatFragmentFragmentDoc,
  MessengerChatsDocument,
  useMessengerChatsQuery,
} from './api/MessengerChats.generated';
export {
  ChatAdditionalActionDocument,
  MessengerChatsActionsDocument,
  useChatAdditionalActionMutation,
  useMessengerChatsActionsQuery,
} from './api/MessengerChatsActions.generated';
export { subscribeMessengerChatsActionsSubscription } from './api/MessengerChatsActionsSubscription.generated';
export { subscribeMessengerChatsSubscription } from './api/MessengerChatsSubscription.generated';
export { subscribeMessengersChatsMessagesSubscription } from './api/MessengersChatsMessages.generated';
export { BannedProfileCard } from './banned/BannedProfileCard';
export { BannedProfileFooter } from './banned/BannedProfileFooter';
export { BannedStateSelectedSpec } from './banned/BannedStateSelectedSpec';
export { BannedStateView } from './banned/BannedStateView';
export { useAnalytics } from './banned/useAnalytics';
export type { SelectedSpecialistRouter } from './banned/selectedSpecialistRouter';
export { type BannedProfileInfo, useBannedProfileObserver } from './banned/useBannedProfileObserver';
export { selectNewChatMessagesNext, selectOrderRepliesNext, selectReplyMessagesNext } from './chatNews';
export {
  botChatFragmentMock,
  chatFragmentMock,
  chatWithHiddenStatusMock,
  chatWithoutActionsMock,
  chatWithoutCurrentUserMock,
  messengerChatsMock,
  messengerChatsNextMock,
  newChatFragmentMock,
} from './chatSamples';
export { useMessengerChatsWithoutSubscription } from './chatsQuery';
export { modifyMutation, modifyQuery, modifyToFileMutation, useEventPublish } from './eventBus';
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
  chatsToRepliesMap,
  findProfileChatUser,
  getWithoutHiddenChats,
  type OrderReply,
  selectCurrentUser,
  selectIsOnlineProfileChatUser,
  selectOrderReplies,
  selectReply,
  selectReplyByChatId,
  selectReplyByProfileId,
  selectSortedOrderReplies,
  selectSupportChatId,
} from './reply';
export {
  selectUnreadMessagesCount,
  selectUnreadMessagesMap,
  useMessengerUnreadMessagesCount,
} from './unreadMessages';
export { useJoinChat } from './useJoinChat';
export { useMessengerChats, useReplies } from './useMessengerChats';
export { useWritingZayavkas } from './useWritingZayavkas';
export { useWritingReplies, type WritingReply } from './useWritingReplies';
