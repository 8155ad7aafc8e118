import { useCallback, useState } from 'react';
import { useFocusEffect } from '@libs/navigation';
import { ContextMenuModal, Icon24DotsMenu, useTheme } from '@libs/uikit-rn';
import { type ChatAnalyticsPayloadRef, trackPrepChatMenuShown } from '@widgets/chat';
import type { Meeting } from '../meeting';
import { ChatActions } from './ChatActions';

type OrderChatContextMenuProps = Meeting & {
  hasMessages: boolean;
  analyticsPayload: ChatAnalyticsPayloadRef;
};

/** The menu of actions for the specialist. */
export function OrderChatContextMenu(props: OrderChatContextMenuProps) {
  const { orderId, analyticsPayload } = props;
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      const payload = analyticsPayload.current;
      if (isOpen && payload?.type === 'prepChat') trackPrepChatMenuShown({ ...payload, orderId });
    }, [isOpen, analyticsPayload, orderId]),
  );
  return (
    <ContextMenuModal
      hitRadius={16}
      isOpenExternal={isOpen}
      onOpenPress={setIsOpen}
      options={<ChatActions {...props} onActionPress={() => setIsOpen(false)} />}
    >
      <Icon24DotsMenu color={colors.g500} />
    </ContextMenuModal>
  );
}
