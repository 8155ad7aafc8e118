import { useChatSupportNavigate, useSupportUnreadMessagesCount } from '@entities/support';
import { useChatSupportRouter } from '@libs/navigation';
import { ItemWithCounter } from '../rows';

const question = { intercomOrderId: null, isChatStackable: true, fromSection: 'side_menu' };

/** Leads to the support, with the number of its unread messages. */
export function SupportItem() {
  const unreadCount = useSupportUnreadMessagesCount();
  const askSupport = useChatSupportNavigate(useChatSupportRouter());
  return (
    <ItemWithCounter isNew title="Поддержка" counter={unreadCount} onPress={() => askSupport(question)} />
  );
}
