import { useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const swings = [1, -1, 0.6, -0.6, 0];
const swingTime = 60;

/** Two numbers for a transform, the shift in points and the turn about the vertical axis in degrees, and one shake. */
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
