import { useAnimatedStyle } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { useShakeAnimation } from '@libs/uikit-rn';

/** A style that shakes a view to signal an error, and the function that starts it. */
export function useShake() {
  const { translateX, rotateY, shake } = useShakeAnimation();
  const shaken = useAnimatedStyle(() => ({
    transform: [{ perspective: 600 }, { translateX: translateX.get() }, { rotateY: `${rotateY.get()}deg` }],
  }));
  return { shaken, shake: usePersistCallback(shake) };
}
