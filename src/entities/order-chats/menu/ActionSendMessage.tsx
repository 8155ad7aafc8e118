import { useJoinProfileToMsngrMutation } from '@entities/profile';
import {
  type ActionRowProps,
  Icon24MessageBubble,
  showFailure,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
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
  const { mutate, isPending } = useJoinProfileToMsngrMutation();
  const { start } = useOneAtATime(joiningKey);
  const join = () =>
    mutate(
      { profileId, orderId, profileJoinMode: 'CHAT_ONLY' },
      {
        onSuccess({ joinProfileToMsngr }) {
          const joinedId = joinProfileToMsngr?.chat?._id;
          if (joinedId) onPress(joinedId);
        },
        onError: () => showFailure('Что-то пошло не так'),
      },
    );
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24MessageBubble color={TOKENS.colors.g100} />}
      disabled={isPending}
      onPress={() => (chatId ? onPress(chatId) : start(join))}
    >
      Написать специалисту
    </TouchableAction>
  );
}
