import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import {
  type OrderProfileStatus,
  type OrderProfileStatusDescription,
  OrderProfileStatusIcon,
} from '@entities/order';
import { createStyleSheet, LoadingDots, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useContextMapAtomValue } from '../store/context';

type Status = OrderProfileStatusDescription & { statusInfo: OrderProfileStatus };

/** What a specialist is doing with the order. A new status pushes out the old one. */
export function OrderListingCardStatus({ profileId }: { profileId: string }) {
  const status: Status = useContextMapAtomValue(
    ({ profiles }) => profiles.orderStatus,
    profileId,
  ).withUnverified;
  const [shown, setShown] = useState<{ profileId: string; status: Status; left?: Status }>({
    profileId,
    status,
  });
  const { type } = status.statusInfo;
  // While scrolling, the list reuses this card for another specialist.
  if (shown.profileId !== profileId) setShown({ profileId, status });
  else if (shown.status.statusInfo.type !== type) setShown({ profileId, status, left: shown.status });

  // Most cards never need the rest.
  if (!shown.left) return <StatusRow {...status} />;
  return (
    <View>
      <Animated.View key={`before ${type}`} aria-hidden style={[StyleSheet.absoluteFill, moves.leaving]}>
        <StatusRow {...shown.left} withDots={undefined} isStill />
      </Animated.View>
      <Animated.View key={type} style={moves.arriving}>
        <StatusRow {...status} />
      </Animated.View>
    </View>
  );
}

function StatusRow({ statusInfo, text, withDots, isStill = false }: Status & { isStill?: boolean }) {
  const styles = useStyleSheet(sheet);
  const { g450 } = useTheme().colors;
  return (
    <View style={styles.row}>
      <OrderProfileStatusIcon
        animated={!isStill}
        statusType={statusInfo.type}
        width={16}
        height={16}
        color={g450}
        style={styles.icon}
      />
      <Typography font="BodyM" color="g450" style={styles.text}>
        {text}
        {withDots && <LoadingDots color="g450" offColor="g100" />}
      </Typography>
    </View>
  );
}

const away = (translateY: number) => ({ opacity: 0, transform: [{ translateY }] });
const here = { opacity: 1, transform: [{ translateY: 0 }] };
const moves = css.create({
  leaving: {
    animationName: { from: here, to: away(-12) },
    animationDuration: 200,
    animationFillMode: 'forwards',
  },
  arriving: { animationName: { from: away(12), to: here }, animationDuration: 300 },
});
const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spaces[1] },
  text: { flexShrink: 1 },
}));
