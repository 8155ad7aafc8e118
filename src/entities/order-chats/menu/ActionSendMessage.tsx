import { useJoinProfileToMsngrMutation } from '@entities/profile';
import { type ActionRowProps, Icon24MessageBubble, TOKENS, TouchableAction } from '@libs/uikit-rn';
import { useJoinChat } from '../useJoinChat';
import { useOneAtATime } from './useOneAtATime';

const joiningKey = useJoinProfileToMsngrMutation.getKey();

type Props = Omit<ActionRowProps, 'onPress'> & {
  orderId: string;
  profileId: string;
  /** Missing before the first message. */
  chatId?: string;
  onPress: (chatId: string) => void;
};

/** Opens the chat with a specialist, and creates it if necessary. */
export function ActionSendMessage({ orderId, profileId, chatId, onPress, ...rowProps }: Props) {
  const { join, isJoining } = useJoinChat({ profileId, orderId }, onPress);
  const { start } = useOneAtATime(joiningKey);
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24MessageBubble color={TOKENS.colors.g100} />}
      disabled={isJoining}
      onPress={() => (chatId ? onPress(chatId) : start(join))}
    >
      Написать специалисту
    </TouchableAction>
  );
}
