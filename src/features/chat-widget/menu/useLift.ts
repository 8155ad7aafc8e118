import { useState } from 'react';
import {
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMount } from '@core/hooks';

const HOLD_ITEM_SCALE_DOWN_VALUE = 0.95;
export const HOLD_ITEM_SCALE_DOWN_DURATION = 210;
/** The menu waits for this, so it takes the same time on phones set to reduce motion. */
const shrink = { duration: HOLD_ITEM_SCALE_DOWN_DURATION, reduceMotion: ReduceMotion.Never };
const scaleBack = { duration: 75, reduceMotion: ReduceMotion.Never };
const transform = { duration: 150 };
const fade = { ...transform, reduceMotion: ReduceMotion.Never };
const still = { restDisplacementThreshold: 0.001, restSpeedThreshold: 0.001 };
const moveSpring = { damping: 33, mass: 1.03, stiffness: 500, ...still };
const menuSpring = { damping: 39, mass: 1.09, stiffness: 500, ...still };

type LiftOptions = {
  /** How many points the message moves. */
  way: number;
  isHeld: SharedValue<boolean>;
  onClosed: () => void;
};

/** Shrinks a held message, and opens its menu if the finger is still down at the end. */
export function useLift({ way, isHeld, onClosed }: LiftOptions) {
  const [isOpen, setIsOpen] = useState(false);
  const hasOpened = useSharedValue(false);
  const scale = useSharedValue(1);
  const moved = useSharedValue(0);
  const shown = useSharedValue(0);
  const grown = useSharedValue(0);

  const open = () => {
    'worklet';
    hasOpened.set(true);
    scale.set(withTiming(1, transform));
    moved.set(withSpring(way, moveSpring));
    shown.set(withTiming(1, fade));
    grown.set(withSpring(1, menuSpring));
    scheduleOnRN(setIsOpen, true);
  };
  useMount(() =>
    scale.set(
      withTiming(HOLD_ITEM_SCALE_DOWN_VALUE, shrink, (isWhole) => {
        'worklet';
        if (isWhole) open();
      }),
    ),
  );
  useAnimatedReaction(
    () => !isHeld.get() && !hasOpened.get(),
    (isLetGo) => {
      if (isLetGo) scale.set(withTiming(1, scaleBack, () => scheduleOnRN(onClosed)));
    },
  );
  const close = () => {
    setIsOpen(false);
    moved.set(withTiming(0, transform));
    grown.set(withTiming(0, transform));
    shown.set(withTiming(0, fade, () => scheduleOnRN(onClosed)));
  };
  return { isOpen, close, scale, moved, shown, grown };
}
