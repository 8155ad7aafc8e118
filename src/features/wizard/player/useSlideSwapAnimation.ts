import {
  type EntryAnimationsValues,
  type ExitAnimationsValues,
  useReducedMotion,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import type { SlideSwap, SlideSwapOptions } from './slideSwap';
import { useSlideMovementsData } from './wizardData';

const spring = { mass: 1, stiffness: 351, damping: 36.4 };
const fade = { duration: 200 };

/** The animation between slides. Use it on a view whose key is the slide's ID. */
export function useSlideSwapAnimation({ enteringAnimationCompleted }: SlideSwapOptions = {}): SlideSwap {
  const { nextSlideDirection } = useSlideMovementsData();
  const reducesMotion = useReducedMotion();

  const entering = ({ targetOriginX, targetWidth }: EntryAnimationsValues) => {
    'worklet';
    const direction = nextSlideDirection.get();
    const end = () => {
      'worklet';
      enteringAnimationCompleted?.();
    };
    if (direction === 'landed') {
      end();
      return { initialValues: {}, animations: {} };
    }
    if (reducesMotion)
      return { initialValues: { opacity: 0 }, animations: { opacity: withTiming(1, fade) }, callback: end };
    const side = direction === 'right' ? 1 : -1;
    return {
      initialValues: { originX: targetOriginX + side * targetWidth },
      animations: { originX: withSpring(targetOriginX, spring) },
      callback: end,
    };
  };

  const exiting = ({ currentOriginX, currentWidth }: ExitAnimationsValues) => {
    'worklet';
    const direction = nextSlideDirection.get();
    if (direction === 'closed')
      return { initialValues: { opacity: 0 }, animations: { opacity: withTiming(0, { duration: 10 }) } };
    if (reducesMotion) return { initialValues: { opacity: 1 }, animations: { opacity: withTiming(0, fade) } };
    const side = direction === 'right' ? -1 : 1;
    return {
      initialValues: { originX: currentOriginX },
      animations: { originX: withSpring(currentOriginX + side * currentWidth, spring) },
    };
  };

  return { entering, exiting };
}
