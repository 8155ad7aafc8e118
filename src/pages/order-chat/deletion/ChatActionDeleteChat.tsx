import { useIsMutating } from '@tanstack/react-query';
import { chatActionKey } from '@entities/order-chats';
import { useVeltoNavigation } from '@libs/navigation';
import { type ActionRowProps, Icon24Trash, TouchableAction, useTheme } from '@libs/uikit-rn';
import { useDeleteAction } from './useDeleteAction';

type ChatActionDeleteChatProps = ActionRowProps & { orderId: string; chatId: string };

/** Makes the chat's screen ask whether to delete the chat. */
export function ChatActionDeleteChat({ orderId, chatId, onPress, ...rowProps }: ChatActionDeleteChatProps) {
  const { error300 } = useTheme().colors;
  const navigation = useVeltoNavigation();
  const isBusy = useIsMutating({ mutationKey: chatActionKey }) > 0;
  if (!useDeleteAction({ orderId, chatId })) return null;
  return (
    <TouchableAction
      {...rowProps}
      color="error300"
      leading={<Icon24Trash color={error300} />}
      disabled={isBusy}
      onPress={() => {
        onPress?.();
        navigation.setParams({ isOpenDeleteBottomSheet: true });
      }}
    >
      Удалить чат
    </TouchableAction>
  );
}
