import { View } from 'react-native';
import Animated, { useReducedMotion, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { usePrevious } from '@core/hooks';
import { type ColorToken, createStyleSheet, Loader, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { VectorAnimation } from '@platform/vector-animation';
import { makeBurst } from './burst';
import { ANIMATION_DURATION, EYE_SIZE, ICON_SIZE } from './constants';
import { statusIcons } from './statusIcons';

export type RunningAction = 'BOOST_ORDER' | 'PUBLICATE_TO_BO' | undefined;
type StatusProps = { iconType: string; runningAction: RunningAction };

const bursts: Partial<Record<ColorToken, object>> = {
  error300: makeBurst([0.9059, 0.3059, 0.3882]),
  g100: makeBurst([1, 1, 1]),
  warning500: makeBurst([1, 0.72, 0]),
};
/** The burst is larger than the icon, and centred on it. */
const BURST_INSET = (ICON_SIZE - EYE_SIZE) / 2;
const zoomTime = 2 * ANIMATION_DURATION;
const appearing = ZoomIn.duration(zoomTime);
const leaving = ZoomOut.duration(zoomTime);

/**
 * Whether the status has changed since the last render. The first status doesn't count as a change, and neither
 * does the first icon.
 */
export function useStatusChange({ iconType, runningAction }: StatusProps): boolean {
  const before = usePrevious({ iconType, runningAction });
  if (!before) return false;
  const hasNewIcon = before.iconType !== '' && before.iconType !== iconType;
  return hasNewIcon || Boolean(before.runningAction) !== Boolean(runningAction);
}

/** The icon for the pill's status. It is replaced by a spinner while the server is working. */
export function StatusIcon({ iconType, runningAction }: StatusProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const isChanged = useStatusChange({ iconType, runningAction });
  const isStill = useReducedMotion();
  const { Icon, color = 'g100' } = statusIcons[iconType] ?? {};
  const burst = Icon && !isStill && bursts[color];
  return (
    <View style={styles.icon}>
      <Animated.View
        key={runningAction ? 'running' : iconType}
        entering={isChanged ? appearing : undefined}
        exiting={leaving}
      >
        {runningAction && <Loader color={runningAction === 'PUBLICATE_TO_BO' ? 'g100' : 'warning500'} />}
        {!runningAction && Icon && <Icon color={colors[color]} />}
      </Animated.View>
      {!runningAction && burst && (
        <Animated.View key={`burst ${iconType}`} style={styles.burst}>
          {isChanged && <VectorAnimation source={burst} size={EYE_SIZE} loop={false} />}
        </Animated.View>
      )}
    </View>
  );
}

const sheet = createStyleSheet(() => ({
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  burst: { position: 'absolute', top: BURST_INSET, left: BURST_INSET, pointerEvents: 'none' },
}));
