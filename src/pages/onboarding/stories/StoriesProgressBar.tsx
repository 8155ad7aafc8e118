import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { changeRgbaAlpha, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { clock } from '../films/clock';

export type ProgressBarHandle = {
  /** Fills the bar from the start. */
  startAnimation: (seconds: number) => void;
  setCompleted: () => void;
  reset: () => void;
  /** Pauses or resumes the bar. `seconds` is the duration of the whole bar. */
  pause: (isPaused: boolean, seconds: number) => void;
};

export function StoriesProgressBar({ ref }: { ref: Ref<ProgressBarHandle> }) {
  const styles = useStyleSheet(sheet);
  /** In per cent. */
  const progress = useSharedValue(0);
  // Slides the filled bar into view. Changing its width would lay out the screen in every frame.
  const fillStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${progress.get() - 100}%` }] }));

  useImperativeHandle(ref, () => {
    const stopAt = (percent: number) => {
      cancelAnimation(progress);
      progress.set(percent);
    };
    const fill = (seconds: number) => {
      const rest = 1 - progress.get() / 100;
      progress.set(withTiming(100, { ...clock, duration: seconds * rest * 1000 }));
    };
    return {
      startAnimation(seconds) {
        stopAt(0);
        fill(seconds);
      },
      setCompleted: () => stopAt(100),
      reset: () => stopAt(0),
      pause(isPaused, seconds) {
        cancelAnimation(progress);
        if (!isPaused) fill(seconds);
      },
    };
  }, [progress]);

  return (
    <View style={styles.track}>
      <Animated.View testID="StoryProgress" style={[styles.fill, fillStyle]} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  track: {
    flex: 1,
    height: 3,
    margin: spaces[1],
    borderRadius: radii.xxs,
    backgroundColor: changeRgbaAlpha(colors.g100, 0.2),
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: radii.xxs, backgroundColor: colors.g100 },
}));
