import {
  type ActionRowProps,
  Icon24FiUserX,
  showFailure,
  showToast,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
import { chatActionKey } from '../actions/createUseChatAction';
import { useCancelChosenSpecAction } from '../actions/useOrderChatAction';
import { useOneAtATime } from './useOneAtATime';

export type SpecialistChat = { orderId: string; chatId?: string; profileModel?: string };

const tellDropped = () => showToast('Теперь вы можете выбрать другого специалиста');

export function ActionCancelChosenSpec({
  orderId,
  chatId = '',
  profileModel = 'SPECIALIST',
  onPress,
  ...rowProps
}: ActionRowProps & SpecialistChat) {
  const { cancelChosenSpec } = useCancelChosenSpecAction(
    { relType: 'ORDER', relValue: orderId, chatId },
    { onSuccess: tellDropped, onError: () => showFailure() },
  );
  const { isRunning, start } = useOneAtATime(chatActionKey);
  if (!cancelChosenSpec) return null;
  return (
    <TouchableAction
      {...rowProps}
      leading={<Icon24FiUserX color={TOKENS.colors.g100} />}
      disabled={isRunning}
      onPress={() =>
        start(() => {
          onPress?.();
          cancelChosenSpec().catch(() => {}); // `onError` reports it
        })
      }
    >
      Выбрать {profileModel === 'SPECIALIST' ? 'другого специалиста' : 'другую компанию'}
    </TouchableAction>
  );
}
