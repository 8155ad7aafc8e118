import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const TITLE_FADE_OUT_TIME = 250;
const TITLE_Y_OFFSET_BEFORE_FADE_OUT = 150;
const shift = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** Fades out the title permanently, and moves the field and the list into its place. */
export function useTitleTransition({ isTitleHiddenDefault }: { isTitleHiddenDefault: boolean }) {
  const titleHeight = useSharedValue(0);
  const isHidden = useSharedValue(false);
  const titleStyle = useAnimatedStyle(() => {
    const fade = { duration: TITLE_FADE_OUT_TIME };
    return {
      display: isTitleHiddenDefault ? 'none' : 'flex',
      opacity: withTiming(isHidden.get() ? 0 : 1, fade),
      transform: [{ translateY: withTiming(isHidden.get() ? -TITLE_Y_OFFSET_BEFORE_FADE_OUT : 0, fade) }],
    };
  });
  const autoSuggestStyle = useAnimatedStyle(() => {
    const offset = isHidden.get() ? titleHeight.get() : 0;
    // The margin keeps the end of the list in place.
    return { marginBottom: -offset, transform: [{ translateY: withTiming(-offset, shift) }] };
  });
  return {
    setTitleHeight: (height: number) => titleHeight.set(height),
    hideTitle: () => isHidden.set(true),
    titleStyle,
    autoSuggestStyle,
  };
}
