import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { afterScroll, atTop } from './collapse';

const ANIMATION_DURATION = 300;

type DescriptionValues = {
  descriptionHeight: SharedValue<number>;
  scrollOffset: Readonly<SharedValue<number>>;
};

/** Moves a description behind the button below it while scrolling down. */
export function useDescriptionAnimatedStyles({ descriptionHeight, scrollOffset }: DescriptionValues) {
  const collapse = useSharedValue(atTop);
  const shown = useSharedValue(1);
  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset) => {
      const before = collapse.get();
      const after = afterScroll(before, offset);
      collapse.set(after);
      if (after.isShown !== before.isShown)
        shown.set(withTiming(after.isShown ? 1 : 0, { duration: ANIMATION_DURATION }));
    },
  );
  const descriptionBlockStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.get()) * descriptionHeight.get() }],
  }));
  const descriptionTextStyle = useAnimatedStyle(() => ({ opacity: shown.get() }));
  return { descriptionBlockStyle, descriptionTextStyle };
}
