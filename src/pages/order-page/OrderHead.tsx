import { Image, StyleSheet, View } from 'react-native';
import {
  getIconForSimpleStatus,
  getOrderImagePattern,
  getTitleForSimpleStatus,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
} from '@entities/order';
import { useContextAtomValue, useContextMapAtomValueNullable } from '@entities/order-store';
import { useSafeAreaViewHeaderHeight } from '@libs/navigation';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';

/** How the order stands, and what it is about. */
export function OrderHead({ initialTitle }: { initialTitle?: string }) {
  const styles = useStyleSheet(sheet);
  const { height: grabberTop } = useSafeAreaViewHeaderHeight();
  const title = useContextAtomValue(({ order }) => order.title);
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  return (
    <View style={[styles.head, { paddingTop: grabberTop + 24 }]}>
      <Image source={getOrderImagePattern(wizardSessionId)} style={styles.pattern} />
      <StatusLine />
      <Typography font="HeadingL" color="g100" role="heading" numberOfLines={3}>
        {title ?? initialTitle}
      </Typography>
    </View>
  );
}

function StatusLine() {
  const styles = useStyleSheet(sheet);
  const held = useContextAtomValue(({ order }) => order.status);
  const { simpleStatus } = useContextAtomValue(({ order }) => order.simpleStatus);
  const isBoostedRecently = useContextAtomValue(({ order }) => order.isBoostedRecently);
  const appointedId = useContextAtomValue(({ order }) => order.appointedPrepId);
  const isFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const profile = useContextMapAtomValueNullable(({ profiles }) => profiles.main, appointedId, [isFetched]);
  const status = held && simpleStatus;
  const statusDescription = held?.statusDescription ?? 'Обновляем заказ';
  return (
    <View style={styles.status}>
      {getIconForSimpleStatus({ status, profile, isBoostedRecently })}
      <Typography font="BodyMSemiBold" color="g100" numberOfLines={1} style={styles.text}>
        {getTitleForSimpleStatus({ status, statusDescription })}
      </Typography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  head: {
    gap: spaces[3],
    paddingHorizontal: grids.containerHorizontalText,
    paddingBottom: spaces[6],
    overflow: 'hidden',
  },
  pattern: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    opacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  text: { flex: 1 },
}));
