import { useJoinChat } from '@entities/order-chats';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  Icon24FeedbackStar,
  Icon24MessageCircle,
  Icon24Phone,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { callPhoneNumber } from '@platform/phone-calls';
import { useProfileButtonActions } from './useProfileActions';

type ActionId = 'chat' | 'call' | 'edit_review' | 'leave_review';

type ButtonActionsProps = {
  orderId: string;
  /** Missing before the first message. */
  chatId?: string;
  profileId: string;
  onActionPressed?: (actionId: ActionId) => void;
  navigateToChat: (chatId: string, orderId: string) => void;
  navigateToReview: (url: string) => void;
};

/** Buttons for contacting a specialist about an order. */
export function ButtonActions({
  orderId,
  chatId,
  profileId,
  onActionPressed,
  navigateToChat,
  navigateToReview,
}: ButtonActionsProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { sendMessage, call, review } = useProfileButtonActions({ orderId, chatId, profileId });
  const openChat = (id: string) => navigateToChat(id, orderId);
  const { join, isJoining } = useJoinChat({ profileId, orderId }, openChat);
  if (!sendMessage && !call && !review) return null;

  function write() {
    if (isJoining) return;
    onActionPressed?.('chat');
    if (chatId) openChat(chatId);
    else join();
  }
  const ring = (phone: string) => () => {
    onActionPressed?.('call');
    callPhoneNumber(phone).catch(() => {}); // a device that can't make calls shows this itself
  };
  const openReview =
    ({ canEditReview, authReviewLink }: NonNullable<typeof review>) =>
    () => {
      onActionPressed?.(canEditReview ? 'edit_review' : 'leave_review');
      navigateToReview(authReviewLink ?? ''); // the review screen shows any error
    };
  return (
    <ButtonsGroup flexDirection="column" style={styles.buttons}>
      {sendMessage && (
        <Button
          color="veltoBrand"
          leading={<Icon24MessageCircle color={colors.g100} />}
          loading={isJoining}
          onPress={write}
        >
          Написать
        </Button>
      )}
      {call && (
        <Button color="g200" leading={<Icon24Phone color={colors.g500} />} onPress={ring(call.phone)}>
          Позвонить
        </Button>
      )}
      {review && (
        <Button
          color="g200"
          leading={<Icon24FeedbackStar color={colors.g500} />}
          onPress={openReview(review)}
        >
          {review.canEditReview ? 'Изменить отзыв' : 'Оставить отзыв'}
        </Button>
      )}
    </ButtonsGroup>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  buttons: {
    marginTop: grids.containerVerticalContent,
    marginHorizontal: grids.containerHorizontalContent,
  },
}));
