import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';

const shakeTime = 400;
const to = (translateX: number) => ({ transform: [{ translateX }] });
const shake = { '0%': to(0), '15%': to(-8), '35%': to(8), '55%': to(-5), '75%': to(3), '100%': to(0) };
const blink = { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } };

type ShakeProps = {
  /** The content shakes each time this becomes true. */
  needShake: boolean;
  /** Reset the error here, so that the next one shakes the content again. */
  onShakeComplete?: () => void;
  /** Milliseconds between the end of the shake and `onShakeComplete`. */
  shakeCompleteDelay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shakes its content to indicate an error. */
export function Shake({ needShake, onShakeComplete, shakeCompleteDelay = 0, style, children }: ShakeProps) {
  const animationName = useReducedMotion() ? blink : shake;
  const complete = usePersistCallback(() => onShakeComplete?.());

  useEffect(() => {
    if (!needShake) return undefined;
    const timer = setTimeout(complete, shakeTime + shakeCompleteDelay);
    return () => clearTimeout(timer);
  }, [needShake, shakeCompleteDelay, complete]);

  return (
    <Animated.View style={[style, needShake && { animationName, animationDuration: shakeTime }]}>
      {children}
    </Animated.View>
  );
}
