import { useSharedValue, withTiming } from 'react-native-reanimated';

type SlideOptions = { start: number; end: number; config: { duration: number } };

/** An animated number that moves from `start` to `end` and back. */
export function useSlideAnimation({ start, end, config }: SlideOptions) {
  const translateY = useSharedValue(start);
  const slideDown = () => translateY.set(withTiming(end, config));
  const slideUp = () => translateY.set(withTiming(start, config));
  return { translateY, slideUp, slideDown };
}
