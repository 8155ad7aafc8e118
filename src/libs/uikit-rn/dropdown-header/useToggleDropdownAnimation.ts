import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useElementLayout } from '../animation/useElementLayout';
import { reachable } from './reachable';

const TOGGLE_ANIMATION_DURATION = 300;
const TOGGLE_PROGRESS_EASING = Easing.bezier(0.33, 1, 0.68, 1);

type Options = { dropdownIsOpened: SharedValue<boolean>; onToggleAnimationCompleted?: () => void };

/** Opens and closes a header's menu. Pass the results to `HeaderWithDropdown` and `DropdownOptions`. */
export function useToggleDropdownAnimation({ dropdownIsOpened, onToggleAnimationCompleted }: Options) {
  const toggleProgress = useSharedValue(0);
  const { height, layoutProps } = useElementLayout();

  useAnimatedReaction(
    () => dropdownIsOpened.get(),
    (isOpened, before) => {
      if (isOpened === (before ?? false)) return;
      const timing = { duration: TOGGLE_ANIMATION_DURATION, easing: TOGGLE_PROGRESS_EASING };
      toggleProgress.set(
        withTiming(isOpened ? 1 : 0, timing, (isFinished) => {
          if (isFinished && onToggleAnimationCompleted) scheduleOnRN(onToggleAnimationCompleted);
        }),
      );
    },
  );

  const optionsContainerStyle = useAnimatedStyle(() => {
    const isOpened = dropdownIsOpened.get();
    const shownHeight = Math.min(1, Math.max(0, toggleProgress.get())) * height.get();
    return {
      ...reachable(isOpened),
      height: shownHeight,
      overflow: 'visible',
      zIndex: shownHeight > 0 ? 3 : -1,
      opacity: isOpened ? 1 : 0,
      marginBottom: isOpened ? 12 : 0,
    };
  });
  const openIconStyle = useAnimatedStyle(() => ({ opacity: 1 - toggleProgress.get() }));
  const closeIconStyle = useAnimatedStyle(() => ({ opacity: toggleProgress.get() }));
  return { openIconStyle, closeIconStyle, optionsContainerStyle, optionsLayoutProps: layoutProps };
}
