import { memo, useState } from 'react';
import Animated, { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import { useMainScreenContext } from '../MainScreenContext';
import { FLOATING_PADDING, useMainScreenFloatingInputHeight } from '../mainScreenSizes';
import { SearchFakeInput } from './SearchFakeInput';

const FLOAT_DISAPPEAR_DURATION = 300;

/** Slides in from the top while the list's own search field is out of sight, and only exists then. */
export const MainScreenFloatingInput = memo(function MainScreenFloatingInput() {
  const styles = useStyleSheet(sheet);
  const isMainInputVisible = useMainScreenContext((values) => values.isMainInputVisible);
  const { height, paddingTop, paddingBottom } = useMainScreenFloatingInputHeight();
  const [isNeeded, setIsNeeded] = useState(false);
  const translateY = useSharedValue(-height);
  useAnimatedReaction(
    () => isMainInputVisible.get(),
    (isVisible, wasVisible) => {
      if (isVisible === (wasVisible ?? true)) return;
      if (!isVisible) scheduleOnRN(setIsNeeded, true);
      const end = isVisible ? -height : 0;
      translateY.set(
        withTiming(end, { duration: FLOAT_DISAPPEAR_DURATION }, (isOver) => {
          if (isOver && isVisible) scheduleOnRN(setIsNeeded, false);
        }),
      );
    },
    [height],
  );
  if (!isNeeded) return null;
  return (
    <Animated.View style={[styles.bar, { height, paddingTop, transform: [{ translateY }] }]}>
      <SearchFakeInput
        fromSection="main_screen_popup_search"
        testID="create_order_button"
        style={{ paddingHorizontal: FLOATING_PADDING, paddingBottom }}
      />
      <Divider />
    </Animated.View>
  );
});

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  bar: { position: 'absolute', top: 0, width: '100%', zIndex: 2, backgroundColor: colors.g100 },
}));
