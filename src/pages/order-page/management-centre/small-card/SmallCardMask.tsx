import { memo } from 'react';
import Animated, { Keyframe } from 'react-native-reanimated';
import { type ColorToken, createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { ANIMATION_DURATION } from '../constants';
import type { CircleProgressHandlers } from '../status-icon/useCircleProgress';
import { useStatusChange } from '../status-icon/useStatusChange';

const flashing = new Keyframe({ 0: { opacity: 0 }, 50: { opacity: 0.25 }, 100: { opacity: 0 } })
  .delay(ANIMATION_DURATION)
  .duration(ANIMATION_DURATION);

type SmallCardMaskProps = {
  color: ColorToken | undefined;
  iconType: string;
  circleProgressHandlers: CircleProgressHandlers;
};

/** Briefly tints the pill when the status changes. */
export const SmallCardMask = memo(function SmallCardMask({
  color,
  iconType,
  circleProgressHandlers: { isRunning },
}: SmallCardMaskProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { isStatusChanged } = useStatusChange({ iconType, isRunning });
  if (isRunning || !isStatusChanged || !color) return null;
  return (
    <Animated.View
      key={iconType}
      testID="OrderManagementCenterSmallCardMask"
      entering={flashing}
      style={[styles.mask, { backgroundColor: colors[color] }]}
    />
  );
});

const sheet = createStyleSheet(() => ({
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0, pointerEvents: 'none' },
}));
