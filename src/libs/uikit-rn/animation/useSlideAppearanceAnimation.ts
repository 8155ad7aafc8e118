import {
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { reachable } from '../dropdown-header/reachable';
import { arrive, fade, leave } from './motion';

type SlideAppearanceOptions = {
  /** How many points the view slides. Can be a measured height. */
  offset: number | SharedValue<number>;
  enteringPoint: 'above' | 'below';
  initialState?: 'entered' | 'exited';
  /** If false, the view stays opaque while it moves. */
  useOpacity?: boolean;
};

/** Slides a view in and out. `slide` can be called on both threads. */
export function useSlideAppearanceAnimation({
  offset,
  enteringPoint,
  initialState = 'entered',
  useOpacity = true,
}: SlideAppearanceOptions) {
  const reducesMotion = useReducedMotion();
  const side = enteringPoint === 'above' ? -1 : 1;
  /** From 0 (out of sight) to 1 (in place). */
  const presence = useSharedValue(initialState === 'entered' ? 1 : 0);

  const slide = ({ reason, delay = 0 }: { reason: 'entering' | 'exiting'; delay?: number }) => {
    'worklet';
    const isEntering = reason === 'entering';
    const motion = isEntering ? arrive : leave;
    presence.set(withDelay(delay, withTiming(isEntering ? 1 : 0, reducesMotion ? fade : motion)));
  };
  const animatedStyle = useAnimatedStyle(() => {
    const here = presence.get();
    const away = side * (typeof offset === 'number' ? offset : offset.get());
    const moved = reducesMotion ? Math.ceil(here) : here;
    return {
      ...reachable(here > 0, 'auto'),
      opacity: useOpacity || reducesMotion ? here : 1,
      transform: [{ translateY: (1 - moved) * away }],
    };
  });
  return { animatedStyle, slide, presence };
}
