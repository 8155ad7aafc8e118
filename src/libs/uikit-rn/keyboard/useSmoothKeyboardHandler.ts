import { Platform } from 'react-native';
import { Easing, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { useKeyboardHandler } from '@platform/keyboard';

/** The movement of the keyboard on old Android versions, which don't report it. */
export const TELEGRAM_ANDROID_TIMING_CONFIG = { duration: 250, easing: Easing.bezier(0.2, 0, 0.3, 0.9) };

const FIRST_ANDROID_THAT_TELLS = 30;
const tellsMovement = Platform.OS !== 'android' || Platform.Version >= FIRST_ANDROID_THAT_TELLS;

/** Like `useKeyboardHandler`, but `onMove` follows the keyboard frame by frame on every phone. */
export const useSmoothKeyboardHandler: typeof useKeyboardHandler = (handler, dependencies) => {
  const height = useSharedValue(0);
  const fullHeight = useSharedValue(0);
  const target = useSharedValue({ height: 0, target: -1 });

  useAnimatedReaction(
    () => height.get(),
    (current, previous) => {
      if (tellsMovement || previous === null || current === previous) return;
      const event = {
        height: current,
        progress: current / fullHeight.get(),
        duration: TELEGRAM_ANDROID_TIMING_CONFIG.duration,
        target: target.get().target,
      };
      handler.onMove?.(event);
      if (current === target.get().height) handler.onEnd?.(event);
    },
    // The hook modifies the list it receives, so pass a copy.
    dependencies && [...dependencies],
  );

  useKeyboardHandler(
    tellsMovement
      ? handler
      : {
          onStart: (event) => {
            'worklet';
            handler.onStart?.(event);
            // Another field was focused, and the keyboard stays open.
            if (event.height === height.get()) return handler.onEnd?.(event);
            target.set(event);
            fullHeight.set(Math.max(event.height, height.get()));
            height.set(withTiming(event.height, TELEGRAM_ANDROID_TIMING_CONFIG));
          },
        },
    dependencies,
  );
};
