import { useLayoutEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import { Gesture, type GestureType } from 'react-native-gesture-handler';
import {
  Easing,
  makeMutable,
  type SharedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { settle } from '@libs/uikit-rn/animation/motion';
import { CARD_PRESS_SCALE, MARGIN_ORDER_CARD } from '../layout';

/** The width of what a card uncovers when it is pulled to the left. */
export const SLIDE_OFFSET = 90;
/** A card that is pulled this far leaves by itself. */
const leavesAt = -2.5 * SLIDE_OFFSET;
/** For so long a pressed card takes no second press. */
const pressPause = 2000;
const pressTiming = { duration: 200 };
/** People who press slowly mean it too. */
const longestPress = 10_000;

const leaveDuration = 800;
/** A third of the way the card slides out, a third its place closes. In the rest the list can settle. */
const leaveDistance = 3;
const leaveEasing = Easing.inOut(Easing.quad);
const closeEasing = (time: number) => {
  'worklet';
  return Math.min(Math.max(leaveDistance * leaveEasing(time) - 1, 0), 1);
};

export type CardMovementOptions = {
  /** Of what the card shows. Another one finds the card at rest, whatever was done to it before. */
  itemId: string;
  height: number;
  canLeave: boolean;
  onPress?: () => unknown;
  /** Called once the card has left. It stays away until it shows something else or is mounted anew. */
  onArchivePress?: () => unknown;
};

export type CardGestureOptions = {
  /** Runs on the UI thread, in the frame of the press. */
  onPressWorklet?: () => void;
  /** Gestures that must have failed before the card counts as pressed. */
  waitForTap?: GestureType[];
};

/** Whether the last press was a moment ago. Otherwise this is the last one. */
function isPause(pressedAt: SharedValue<number>): boolean {
  'worklet';
  const now = Date.now();
  // The clock may have been set back.
  if (Math.abs(now - pressedAt.get()) < pressPause) return true;
  pressedAt.set(now);
  return false;
}

type Leaving = {
  itemId: string;
  height: SharedValue<number>;
  margin: SharedValue<number>;
  isOver: boolean;
};

/** How a card answers to a finger. Its animated styles are made by the first touch: most cards never get one. */
export function useCardMovement({ itemId, height, canLeave, onPress, onArchivePress }: CardMovementOptions) {
  const [isTouched, setIsTouched] = useState(false);
  const [lastLeaving, setLeaving] = useState<Leaving>();
  const leaving = lastLeaving?.itemId === itemId ? lastLeaving : undefined;
  const slide = useSharedValue(0);
  const scale = useSharedValue(1);
  const pressedAt = useSharedValue(0);

  useLayoutEffect(
    () => () => {
      setLeaving((now) => (now?.itemId === itemId ? undefined : now));
      slide.set(0);
      scale.set(1);
      pressedAt.set(0);
    },
    [itemId, slide, scale, pressedAt],
  );

  const press = usePersistCallback(() => void onPress?.());
  const touch = usePersistCallback(() => setIsTouched(true));
  const leave = usePersistCallback(() => {
    if (leaving || !canLeave) return;
    const place = { height: makeMutable(height), margin: makeMutable(MARGIN_ORDER_CARD) };
    setIsTouched(true);
    setLeaving({ itemId, ...place, isOver: false });
    const closing = { duration: leaveDuration, easing: closeEasing };
    place.height.set(withTiming(0, closing));
    place.margin.set(withTiming(0, closing));
    // Also called when the row gets another item on the way. This one was archived nevertheless.
    const finish = () => {
      setLeaving((now) => (now?.itemId === itemId ? { ...now, isOver: true } : now));
      void onArchivePress?.();
    };
    const sliding = { duration: leaveDuration, easing: leaveEasing };
    const distance = leaveDistance * Dimensions.get('window').width;
    slide.set(withTiming(-distance, sliding, () => scheduleOnRN(finish)));
  });

  return {
    isTouched,
    press,
    leave,
    /** For `useCardGesture`. */
    movement: { slide, scale, pressedAt, touch, press, leave, canLeave, isLeaving: Boolean(leaving) },
    faceStyle: isTouched && { transform: [{ translateX: slide }, { scale }] },
    placeStyle: leaving && {
      height: leaving.height,
      marginVertical: leaving.margin,
      display: leaving.isOver ? ('none' as const) : ('flex' as const),
    },
  };
}

export type Movement = ReturnType<typeof useCardMovement>['movement'];

/** The presses and pulls that move a card. */
export function useCardGesture(
  { slide, scale, pressedAt, touch, press, leave, canLeave, isLeaving }: Movement,
  { onPressWorklet, waitForTap = [] }: CardGestureOptions,
) {
  const tap = Gesture.Tap()
    .enabled(!isLeaving)
    .maxDuration(longestPress)
    .maxDistance(10)
    .requireExternalGestureToFail(...waitForTap)
    .onBegin(() => {
      scale.set(withTiming(CARD_PRESS_SCALE, pressTiming));
      scheduleOnRN(touch);
    })
    .onEnd((_event, isRecognised) => {
      if (!isRecognised) return;
      if (slide.get() !== 0) {
        slide.set(withSpring(0, settle));
        return;
      }
      if (isPause(pressedAt)) return;
      onPressWorklet?.();
      scheduleOnRN(press);
    })
    .onFinalize(() => scale.set(withTiming(1, pressTiming)));

  const pull = Gesture.Pan()
    .enabled(canLeave && !isLeaving)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onChange(({ changeX }) => {
      if (slide.get() < leavesAt) return;
      slide.set(Math.min(slide.get() + changeX, 0));
      if (slide.get() < leavesAt) scheduleOnRN(leave);
    })
    .onEnd(({ velocityX }) => {
      if (slide.get() < leavesAt) return;
      const isOpen = slide.get() + velocityX * 0.05 < -SLIDE_OFFSET / 2;
      slide.set(withSpring(isOpen ? -SLIDE_OFFSET : 0, settle));
    });
  return Gesture.Race(pull, tap);
}
