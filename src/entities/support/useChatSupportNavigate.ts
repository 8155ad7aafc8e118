import { usePersistCallback } from '@core/hooks';
import type { SupportChatParams, SupportRootParams, useChatSupportRouter } from '@libs/navigation';
import {
  type IntercomConversationQuery,
  useIntercomConversationQuery,
} from './api/IntercomConversation.generated';
import { useSupportUnreadMessagesCount } from './useSupportUnreadMessagesCount';

type Params = SupportRootParams & Pick<SupportChatParams, 'orderData'>;

const selectChatSupportRouteType = ({ lastIntercomConversation }: IntercomConversationQuery) =>
  !lastIntercomConversation || lastIntercomConversation.state === 'CLOSED' ? 'root' : 'chat';

/** Opens the support chat if a conversation is open or a message is unread, and otherwise the FAQ. */
export function useChatSupportNavigate(router: ReturnType<typeof useChatSupportRouter>) {
  const unreadCount = useSupportUnreadMessagesCount() ?? 0;
  const { data: routeType } = useIntercomConversationQuery(
    {},
    { select: selectChatSupportRouteType, notifyOnChangeProps: ['data'] },
  );
  return usePersistCallback((params: Params): void => {
    if (unreadCount > 0 || routeType === 'chat') router.goToChatSupportScreen(params);
    else router.goToRootSupportScreen(params);
  });
}
