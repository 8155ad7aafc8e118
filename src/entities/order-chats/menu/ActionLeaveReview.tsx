import { type ActionRowProps, Icon24FiStar, TOKENS, TouchableAction } from '@libs/uikit-rn';
import { type ChatActionId, selectChatActions } from '../actions/allowedActions';
import { useMessengerChatsActions } from '../actions/chatActionsQuery';
import { chatActionKey } from '../actions/createUseChatAction';
import type { SpecialistChat } from './ActionCancelChosenSpec';
import { useOneAtATime } from './useOneAtATime';

const reviewId: ChatActionId = 'msngr_cl_review';

type Props = Omit<ActionRowProps, 'onPress'> &
  Omit<SpecialistChat, 'profileModel'> & {
    /** Called with the link to the review form. */
    onPress: (url: string) => void;
  };

export function ActionLeaveReview({ orderId, chatId = '', onPress, ...rowProps }: Props) {
  const { data: url } = useMessengerChatsActions(
    { relType: 'ORDER', relValue: orderId },
    {
      select: (answer) => selectChatActions(answer, chatId).find(({ _id }) => _id === reviewId)?.url ?? null,
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true },
    },
  );
  const { isRunning } = useOneAtATime(chatActionKey);
  if (!url) return null;
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24FiStar color={TOKENS.colors.g100} />}
      disabled={isRunning}
      onPress={() => onPress(url)}
    >
      Оставить отзыв
    </TouchableAction>
  );
}
