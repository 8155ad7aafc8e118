import { StyleSheet } from 'react-native';
import Animated, { interpolate, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import {
  getOrderImagePattern,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  ORDER_IMAGE_PATTERN_DRAFT_OPACITY,
} from '@entities/order';
import { Image, useFullScreenHeightWithWindowInsets } from '@libs/uikit-rn';
import { PATTERN_LIFT } from '@widgets/order-card';
import { useSummaryOrderTransitionData } from '../Provider';
import { titleThemes } from '../titleThemes';

const colors = [titleThemes.draft.backgroundColor, titleThemes.created.backgroundColor];
const opacities = [ORDER_IMAGE_PATTERN_DRAFT_OPACITY, ORDER_IMAGE_PATTERN_DEFAULT_OPACITY];

type PatternBackgroundProps = { sessionId: string; showPattern: boolean };

/** The summary's background. While the order is being published, it turns into the order's background. */
export function PatternBackground({ sessionId, showPattern }: PatternBackgroundProps) {
  const { titleProgress } = useSummaryOrderTransitionData();
  const height = useFullScreenHeightWithWindowInsets({ safeHeight: false });
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(titleProgress.get(), [0, 1], colors),
  }));
  const faint = useAnimatedStyle(() => ({ opacity: interpolate(titleProgress.get(), [0, 1], opacities) }));
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.behind, colour]} />
      {showPattern && (
        <Animated.View pointerEvents="none" style={[styles.pattern, { height: height || '100%' }, faint]}>
          <Image source={getOrderImagePattern(sessionId)} style={styles.picture} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  behind: { zIndex: -1 },
  pattern: { position: 'absolute', width: '100%', overflow: 'hidden' },
  // The same as on the order's screen.
  picture: { top: -PATTERN_LIFT, width: '100%', height: undefined, aspectRatio: 1 },
});
