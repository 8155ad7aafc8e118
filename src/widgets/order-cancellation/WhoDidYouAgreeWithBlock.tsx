import { TouchableOpacity, View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { useTakesTaps } from '@core/hooks';
import { type OrderReply, OrderRepliesCardBadges } from '@entities/order-chats';
import {
  Avatar,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  TextRow,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { CancelPollSpecialist } from './CancelBlocks';
import type { OrderCancelAction } from './reasons';

/** A specialist who has written about the order. */
export type CancelPollReply = Pick<OrderReply, 'chatId' | 'messageCountByType'> & {
  profileId: string;
  avatar: string;
  name: string;
  rank: string;
  reviewsCount: number;
};

type BlockProps = {
  replies: readonly CancelPollReply[] | undefined;
  specialist: CancelPollSpecialist | null;
  onSpecialistChosen: (chatId: string) => void;
  onCancelOrder: (action: OrderCancelAction) => void;
};

/** Asks who will do the job instead of the chosen specialist. */
export function WhoDidYouAgreeWithBlock({
  replies,
  specialist,
  onSpecialistChosen,
  onCancelOrder,
}: BlockProps) {
  const styles = useStyleSheet(sheet);
  const disabled = !useTakesTaps(); // the reason that led here was in the same place
  return (
    <>
      <DeprecatedHeading size="m" style={styles.heading}>
        {'С кем\nвы договорились?'}
      </DeprecatedHeading>
      <ReplyItemsList
        replies={replies?.filter(({ profileId }) => profileId !== specialist?.id)}
        disabled={disabled}
        onSpecialistChosen={onSpecialistChosen}
      />
      <TouchableOpacity
        role="button"
        disabled={disabled}
        onPress={() => onCancelOrder('SPEC_FROM_OTHER_SOURCE')}
      >
        <TextRow>Договорился со спецом не из Велто</TextRow>
      </TouchableOpacity>
    </>
  );
}

type ReplyItemsListProps = Pick<BlockProps, 'replies' | 'onSpecialistChosen'> & { disabled: boolean };

function ReplyItemsList({ replies, disabled, onSpecialistChosen }: ReplyItemsListProps) {
  const styles = useStyleSheet(sheet);
  return replies?.map(({ chatId, avatar, name, rank, reviewsCount }) => (
    <TouchableOpacity
      key={chatId}
      role="button"
      disabled={disabled}
      style={styles.reply}
      onPress={() => onSpecialistChosen(chatId)}
    >
      <Avatar size="m" img={{ uri: resolveUrlWithoutProtocol(avatar) }} />
      <View style={styles.about}>
        <DeprecatedTypography size="l" semibold style={styles.name}>
          {name}
        </DeprecatedTypography>
        <OrderRepliesCardBadges rank={rank} reviewsCount={reviewsCount} />
      </View>
    </TouchableOpacity>
  ));
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  heading: { marginBottom: spaces[3] },
  reply: { flexDirection: 'row', alignItems: 'center', gap: spaces[5], marginBottom: spaces[6] },
  about: { flexShrink: 1 },
  name: { marginBottom: spaces[1] },
}));
