import { useEffect, useRef, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import {
  type ActionRowProps,
  ActionToastWithCancel,
  hideToast,
  Icon24FiUserCheck,
  showToast,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
import {
  useCancelChosenSpecAction,
  useChooseSpecialistAction,
  useOrderChatAction,
} from '../actions/useOrderChatAction';
import type { SpecialistChat } from './ActionCancelChosenSpec';
import { useOneAtATime } from './useOneAtATime';

type Props = ActionRowProps & SpecialistChat & { profileName?: string };

/** Chooses the specialist, and offers to undo that. */
export function ActionChooseSpec({
  orderId,
  chatId = '',
  profileName = '',
  profileModel = 'SPECIALIST',
  onPress,
  ...rowProps
}: Props) {
  const container = { relType: 'ORDER', relValue: orderId } as const;
  const { chooseSpecialist, getCanChoose } = useChooseSpecialistAction(container);
  const { cancelChosenSpec } = useCancelChosenSpecAction({ ...container, chatId }, { onSuccess: hideToast });
  const { isRunning, start } = useOneAtATime(useOrderChatAction.getKey());

  const [choices, setChoices] = useState(0);
  const toldChoices = useRef(0);
  const cancel = usePersistCallback(() => {
    cancelChosenSpec?.().catch(() => {}); // the action has logged it
  });
  const canCancel = cancelChosenSpec !== null;
  useEffect(() => {
    // The choice can be undone only when the server offers it, which may be a little later.
    if (!canCancel || toldChoices.current === choices) return;
    toldChoices.current = choices;
    showToast(
      <ActionToastWithCancel cancel={cancel}>{`${profileName} выполнит ваш заказ`}</ActionToastWithCancel>,
    );
  }, [choices, canCancel, cancel, profileName]);

  const choose = usePersistCallback(() => {
    // A second tap counts a moment later, and by then the first one may have done it all.
    if (!getCanChoose(chatId)) return;
    onPress?.();
    chooseSpecialist(chatId, { onSuccess: () => setChoices((count) => count + 1) });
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
