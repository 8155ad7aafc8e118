import { useQueryClient } from '@tanstack/react-query';
import { usePersistCallback } from '@core/hooks';
import {
  type ActionRowProps,
  ActionToastWithCancel,
  hideToast,
  Icon24FiUserCheck,
  showFailure,
  showToast,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
import { findCancelAction, selectChatActions } from '../actions/chatActions';
import { useMessengerChatsActionsWithoutSubscriptions } from '../actions/chatActionsQuery';
import { chatActionKey } from '../actions/createUseChatAction';
import { useChooseSpecialistAction, useOrderChatAction } from '../actions/useOrderChatAction';
import type { SpecialistChat } from './ActionCancelChosenSpec';
import { useOneAtATime } from './useOneAtATime';

type Props = ActionRowProps & SpecialistChat & { profileName?: string };

/** Chooses the specialist, and offers to undo it. */
export function ActionChooseSpec({
  orderId,
  chatId = '',
  profileName = '',
  profileModel = 'SPECIALIST',
  onPress,
  ...rowProps
}: Props) {
  const container = { relType: 'ORDER', relValue: orderId } as const;
  const cache = useQueryClient();
  const { mutateAsync } = useOrderChatAction({ onSuccess: hideToast });
  // Pressing the row closes the menu and unmounts the row, so nothing after this may depend on it.
  const undo = () => {
    const latest = cache.getQueryData(useMessengerChatsActionsWithoutSubscriptions.getKey(container));
    const actionId = findCancelAction(selectChatActions(latest, chatId));
    if (!actionId) return showFailure();
    void mutateAsync({ chatId, actionId, ...container }).catch(() => {}); // the action has already logged it
  };
  const { chooseSpecialist, getCanChoose } = useChooseSpecialistAction(container, {
    onSuccess: () =>
      showToast(
        <ActionToastWithCancel cancel={undo}>{`${profileName} выполнит ваш заказ`}</ActionToastWithCancel>,
      ),
  });
  const { isRunning, start } = useOneAtATime(chatActionKey);

  const choose = usePersistCallback(() => {
    // A second tap is handled slightly later, when the first one may already have done everything.
    if (!getCanChoose(chatId)) return;
    onPress?.();
    chooseSpecialist(chatId);
  });

  if (!getCanChoose(chatId)) return null;
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24FiUserCheck color={TOKENS.colors.g100} />}
      disabled={isRunning}
      onPress={() => start(choose)}
    >
      Выбрать {profileModel === 'SPECIALIST' ? 'этого специалиста' : 'эту компанию'}
    </TouchableAction>
  );
}
