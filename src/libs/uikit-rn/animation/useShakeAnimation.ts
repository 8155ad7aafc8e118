import { useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const swings = [1, -1, 0.6, -0.6, 0];
const swingTime = 60;

/** `shake` animates two values for a transform: `translateX` in points and `rotateY` in degrees. */
export function useShakeAnimation() {
  const translateX = useSharedValue(0);
  const rotateY = useSharedValue(0);
  const shake = () => {
    'worklet';
    const swing = (width: number) =>
      withSequence(...swings.map((part) => withTiming(part * width, { duration: swingTime })));
    translateX.set(swing(10));
    rotateY.set(swing(6));
  };
  return { translateX, rotateY, shake };
}
