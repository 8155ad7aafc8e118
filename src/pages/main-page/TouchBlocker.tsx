import Animated, { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { useIsDrawn } from '@core/hooks';
import { useTransitionSettled } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { type LayerTop, OUT_OF_VIEW } from './useOrderOpening';

type TouchBlockerProps = { layerTop: SharedValue<LayerTop> };

/** Blocks all touches while an order's card turns into the order's screen. */
export const TouchBlocker = (props: TouchBlockerProps) => useIsDrawn() && <Layer {...props} />;

function Layer({ layerTop }: TouchBlockerProps) {
  const styles = useStyleSheet(sheet);
  const settled = useTransitionSettled();
  useAnimatedReaction(
    () => settled.get(),
    () => layerTop.set(OUT_OF_VIEW),
  );
  return <Animated.View style={[styles.layer, { top: layerTop }]} onStartShouldSetResponder={() => true} />;
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  // Slightly opaque, because otherwise Android would look for gestures below it.
  layer: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 4,
    backgroundColor: colors.g100,
    opacity: 0.01,
  },
}));
