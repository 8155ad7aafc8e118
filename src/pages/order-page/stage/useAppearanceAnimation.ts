import { useEffect } from 'react';
import { Platform } from 'react-native';
import {
  Easing,
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenTransition } from '@libs/navigation';
import { useTheme } from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';
import { useOrderScreenContext } from './orderScreenContext';

const flash = { duration: 200, easing: Easing.in(Easing.ease) };
/**
 * Doesn't overshoot. The content waits for the animation to end, so it ends within a point of the target: the last
 * point alone would take a quarter of the time.
 */
const raise = { stiffness: 70, mass: 0.5, damping: 12, energyThreshold: 1e-6 };

/** Browsers draw even the thinnest border one point wide. */
const borderWidth = Platform.OS === 'web' ? 0 : 0.01;

type Appearance = { routeKey: string; onRaiseAnimationFinished?: (isFinished: boolean) => void };

/** Raises the content once the screen has opened. For a new order, the content is there immediately and flashes. */
export function useAppearanceAnimation({ routeKey, onRaiseAnimationFinished }: Appearance) {
  const { g200, error500 } = useTheme().colors;
  const isNew = useContextAtomValue(({ order }) => order.isNew);
  const translateY = useOrderScreenContext(({ render }) => render.bottomSheetTranslateY);
  const transition = useScreenTransition(routeKey);
  // Without a transition, there is nothing to wait for.
  const isOpened = transition?.gesture.isOpened;
  const dragged = transition?.gesture.value;
  const mayRise = !isNew && !transition?.isClosing;

  const progress = useSharedValue(0);
  useEffect(() => {
    if (isNew) progress.set(withTiming(1, flash));
  }, [isNew, progress]);
  // Only new orders need it, and it takes the names of all colours to the UI thread.
  const mix = isNew ? interpolateColor : undefined;
  const wrapperContainerStyle = useAnimatedStyle(() => {
    const backgroundColor = mix?.(progress.get(), [0, 0.3, 1], [error500, error500, g200]) ?? g200;
    return { backgroundColor, borderColor: backgroundColor, borderWidth };
  });

  useAnimatedReaction(
    () => mayRise && isOpened?.get() !== false && !dragged?.get(),
    (isReady, before) => {
      if (!isReady || before) return;
      translateY.set(
        withSpring(0, raise, (isFinished) => {
          if (onRaiseAnimationFinished) scheduleOnRN(onRaiseAnimationFinished, isFinished === true);
        }),
      );
    },
    [mayRise],
  );
  return { wrapperContainerStyle };
}
