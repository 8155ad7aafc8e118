import { View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { ANIMATION_DURATION, ICON_SIZE } from '../constants';
import { CircleProgress } from './CircleProgress';
import { StatusIconLottie } from './StatusIconLottie';
import { statusIcons } from './statusIcons';
import type { CircleProgressHandlers, RunningAction } from './useCircleProgress';
import { useStatusChange } from './useStatusChange';

const zoomTime = 2 * ANIMATION_DURATION;
const appearing = ZoomIn.duration(zoomTime);
const leaving = ZoomOut.duration(zoomTime);

type StatusIconProps = {
  runningAction: RunningAction | undefined;
  circleProgressHandlers: CircleProgressHandlers;
  iconType: string;
};

/** The icon for the pill's status. It is replaced by a ring while the server is working. */
export function StatusIcon({ runningAction, circleProgressHandlers, iconType }: StatusIconProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { isRunning } = circleProgressHandlers;
  const { isStatusChanged } = useStatusChange({ iconType, isRunning });
  const { Icon, color = 'g100' } = statusIcons[iconType] ?? {};
  return (
    <View style={styles.icon}>
      <Animated.View
        key={isRunning ? 'running' : iconType}
        entering={isStatusChanged ? appearing : undefined}
        exiting={leaving}
      >
        {isRunning && (
          <CircleProgress
            circleProgressHandlers={circleProgressHandlers}
            color={runningAction?.type === 'PUBLICATE_TO_BO' ? 'g100' : 'warning500'}
          />
        )}
        {!isRunning && Icon && <Icon color={colors[color]} />}
      </Animated.View>
      <StatusIconLottie isRunning={isRunning} iconType={iconType} />
    </View>
  );
}

const sheet = createStyleSheet(() => ({ icon: { width: ICON_SIZE, height: ICON_SIZE } }));
