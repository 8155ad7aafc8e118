import { View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { CancelPollScreenParams } from '@entities/order';
import {
  Avatar,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  useStyleSheet,
} from '@libs/uikit-rn';
import { AnswerItemsList } from './AnswerItemsList';
import {
  getCancelOptions,
  getHasSpecialistCancelOptions,
  type OrderCancelAction,
  type WaysWithSpecialist,
} from './reasons';
import { useAnalytics } from './useAnalytics';

/** The chosen specialist. */
export type CancelPollSpecialist = { id: string; name: string; avatar: string | null };

type BlockProps = CancelPollScreenParams & { onCancelOrder: (action: OrderCancelAction) => void };
type CancelBlockProps = BlockProps & Record<'onStopSearch' | 'onGoToEditOrder', () => void>;

/** Asks why the customer cancels an order without a chosen specialist. */
export function CancelBlock({ onCancelOrder, orderId, fromSection, ...ways }: CancelBlockProps) {
  const styles = useStyleSheet(sheet);
  const { onSelectCancelReason } = useAnalytics({ orderId, fromSection });
  return (
    <>
      <DeprecatedHeading size="m" style={styles.heading}>
        Почему вы хотите отменить заказ?
      </DeprecatedHeading>
      <AnswerItemsList
        items={getCancelOptions(ways)}
        onSelectOption={onCancelOrder}
        onSelectOptionSendAnalytics={onSelectCancelReason}
      />
    </>
  );
}

type WithSpecialistProps = BlockProps & WaysWithSpecialist & { specialist: CancelPollSpecialist };

export function HasSpecialistCancelBlock({
  specialist,
  onCancelOrder,
  orderId,
  fromSection,
  ...ways
}: WithSpecialistProps) {
  const styles = useStyleSheet(sheet);
  const { id: specialistId, name } = specialist;
  const { onSelectCancelReason } = useAnalytics({ orderId, specialistId, fromSection });
  return (
    <>
      <View style={styles.specialist}>
        <Avatar circled size="xs" img={{ uri: resolveUrlWithoutProtocol(specialist.avatar) }} />
        <DeprecatedTypography size="s" style={styles.name}>
          {`${name} выполнит заказ`}
        </DeprecatedTypography>
      </View>
      <DeprecatedHeading size="m" style={styles.heading}>
        {'Вы уже выбрали специалиста.\nПочему хотите отменить заказ?'}
      </DeprecatedHeading>
      <AnswerItemsList
        items={getHasSpecialistCancelOptions({ ...ways, specialistName: name })}
        onSelectOption={onCancelOrder}
        onSelectOptionSendAnalytics={onSelectCancelReason}
      />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  heading: { marginBottom: spaces[3] },
  specialist: { flexDirection: 'row', alignItems: 'center', gap: spaces[2], marginBottom: spaces[6] },
  name: { flexShrink: 1 },
}));
