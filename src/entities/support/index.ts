export { useIntercomConversationQuery } from './api/IntercomConversation.generated';
export { AvatarWithSupportUnreadMessages } from './AvatarWithSupportUnreadMessages';
export { ChatSupportProvider, useChatSupportContextData } from './ChatSupportProvider';
export { clearIntercomChatData, useSupportChatData } from './supportChatData';
export { SupportFooter } from './SupportFooter';
export { useChatSupportNavigate } from './useChatSupportNavigate';
export { useCreateIntercomContainer } from './useCreateIntercomContainer';
export { useSupportUnreadMessagesCount } from './useSupportUnreadMessagesCount';
