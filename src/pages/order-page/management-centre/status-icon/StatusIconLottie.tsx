import { memo } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { type ColorToken, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { VectorAnimation } from '@platform/vector-animation';
import { EYE_SIZE, ICON_SIZE } from '../constants';
import { makeBurst } from './burst';
import { statusIcons } from './statusIcons';
import { useStatusChange } from './useStatusChange';

const bursts: Partial<Record<ColorToken, object>> = {
  error300: makeBurst([0.9059, 0.3059, 0.3882]),
  g100: makeBurst([1, 1, 1]),
  warning500: makeBurst([1, 0.72, 0]),
};
/** The burst is larger than the icon, and centred on it. */
const INSET = (ICON_SIZE - EYE_SIZE) / 2;

/** A short burst over the icon whenever the status has changed. */
export const StatusIconLottie = memo(function StatusIconLottie(status: {
  isRunning: boolean;
  iconType: string;
}) {
  const styles = useStyleSheet(sheet);
  const isStill = useReducedMotion();
  const { isStatusChanged } = useStatusChange(status);
  const { Icon, color } = statusIcons[status.iconType] ?? {};
  const burst = Icon && color && bursts[color];
  if (status.isRunning || !isStatusChanged || !burst || isStill) return null;
  return (
    <View key={status.iconType} style={styles.burst}>
      <VectorAnimation source={burst} size={EYE_SIZE} loop={false} />
    </View>
  );
});

const sheet = createStyleSheet(() => ({
  burst: { position: 'absolute', top: INSET, left: INSET, pointerEvents: 'none' },
}));
