import { useState } from 'react';
import type { LogFetcher } from '@core/logger';
import { type ActionRowProps, Icon24PinChat, TOKENS, TouchableAction } from '@libs/uikit-rn';
import { usePinnedChats } from './usePinnedChats';

type Props = Omit<ActionRowProps, 'onPress'> & {
  orderId: string;
  chatId: string;
  logFetchers?: LogFetcher[];
  onPress: (wasPinned: boolean) => void;
};

const TogglePinIcon = () => <Icon24PinChat color={TOKENS.colors.g100} />;

export function ChatActionTogglePinChat({ orderId, chatId, logFetchers, onPress, ...rowProps }: Props) {
  const { pinnedChats, toggleChat } = usePinnedChats({ orderId, logFetchers });
  const [isSaving, setIsSaving] = useState(false);
  const isPinned = pinnedChats.includes(chatId);
  const toggle = () => {
    onPress(isPinned);
    setIsSaving(true);
    void toggleChat({ orderId, chatId, isPinned: !isPinned }).finally(() => setIsSaving(false));
  };
  return (
    <TouchableAction {...rowProps} leading={<TogglePinIcon />} disabled={isSaving} onPress={toggle}>
      {isPinned ? 'Открепить' : 'Закрепить'} чат в списке
    </TouchableAction>
  );
}
