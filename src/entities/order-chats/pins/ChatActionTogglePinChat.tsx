import { useState } from 'react';
import { type ActionRowProps, Icon24PinChat, TOKENS, TouchableAction } from '@libs/uikit-rn';
import { usePinnedChats } from './usePinnedChats';

type Props = Omit<ActionRowProps, 'onPress'> & {
  orderId: string;
  chatId: string;
  onPress: (wasPinned: boolean) => void;
};

export function ChatActionTogglePinChat({ orderId, chatId, onPress, ...rowProps }: Props) {
  const { pinnedChats, toggleChat } = usePinnedChats({ orderId });
  const [isSaving, setIsSaving] = useState(false);
  const isPinned = pinnedChats.includes(chatId);
  const toggle = () => {
    onPress(isPinned);
    setIsSaving(true);
    void toggleChat({ orderId, chatId, isPinned: !isPinned }).finally(() => setIsSaving(false));
  };
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24PinChat color={TOKENS.colors.g100} />}
      disabled={isSaving}
      onPress={toggle}
    >
      {isPinned ? 'Открепить' : 'Закрепить'} чат в списке
    </TouchableAction>
  );
}
