import { usePersistCallback } from '@core/hooks';
import { type ActionRowProps, Icon24FiUserCheck, showFailure, TOKENS, TouchableAction } from '@libs/uikit-rn';
import { chatActionKey } from '../actions/createUseChatAction';
import { useConfirmChoice } from '../actions/useConfirmChoice';
import { useChooseSpecialistAction } from '../actions/useOrderChatAction';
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
  const confirmChoice = useConfirmChoice({ ...container, chatId });
  // Pressing the row closes the menu and unmounts the row, so this can't be a callback of the call itself.
  const { chooseSpecialist, getCanChoose } = useChooseSpecialistAction(container, {
    onSuccess: () => confirmChoice(profileName),
    onError: () => showFailure(),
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
