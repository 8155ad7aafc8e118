import { useState } from 'react';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { getDefaultDescriptionForOrderProfileStatus, OrderProfileStatusIcon } from '@entities/order';
import { createStyleSheet, DeprecatedTypography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { useStatusInOrder } from './StatusInOrder';

const entering = FadeInUp.duration(300);
const exiting = FadeOutUp.duration(200);

/** A line with the specialist's status in the customer's order. */
export function OrderProfileStatus() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { profile } = useProfileContext();
  const status = useStatusInOrder();
  // The first status on an open page appears without an animation. Later changes are animated.
  const [wasKnown, setWasKnown] = useState(status !== null);
  if (!status) return null;
  return (
    <Animated.View
      key={status.type}
      entering={wasKnown ? entering : undefined}
      exiting={exiting}
      onLayout={() => setWasKnown(true)}
      style={styles.row}
    >
      <OrderProfileStatusIcon statusType={status.type} width={16} height={16} color={colors.g450} animated />
      <DeprecatedTypography size="s" color="g450" style={styles.text}>
        {getDefaultDescriptionForOrderProfileStatus(status, profile?.gender, true).text}
      </DeprecatedTypography>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[1] },
  text: { flexShrink: 1 },
}));
