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
import { settle } from '@libs/uikit-rn';
import { CARD_PRESS_SCALE, MARGIN_ORDER_CARD } from '../layout';

/** The width of the area revealed by swiping a card to the left. */
export const SLIDE_OFFSET = 90;
/** A card swiped this far is removed automatically. */
const leavesAt = -2.5 * SLIDE_OFFSET;
/** In milliseconds. After a press, further presses are ignored for this long. */
const pressPause = 2000;
const pressTiming = { duration: 200 };
/** A slow press still counts as a press. */
const longestPress = 10_000;

const leaveDuration = 800;
/**
 * The card slides out during the first third, and its space closes during the second. The rest lets the list
 * settle.
 */
const leaveDistance = 3;
const leaveEasing = Easing.inOut(Easing.quad);
const closeEasing = (time: number) => {
  'worklet';
  return Math.min(Math.max(leaveDistance * leaveEasing(time) - 1, 0), 1);
};

export type CardMovementOptions = {
  /** Identifies the card's content. New content starts at rest, whatever happened to the card before. */
  itemId: string;
  height: number;
  canLeave: boolean;
  onPress?: () => unknown;
  /** Called once the card has left. It stays hidden until its content changes or it is mounted again. */
  onArchivePress?: () => unknown;
};

export type CardGestureOptions = {
  /** Runs on the UI thread, in the same frame as the press. */
  onPressWorklet?: () => void;
  /** Gestures that must fail before a touch counts as a press. */
  waitForTap?: GestureType[];
};

/** Whether the last press was only a moment ago. If not, this press is recorded as the last one. */
function isPause(pressedAt: SharedValue<number>): boolean {
  'worklet';
  const now = Date.now();
  // The phone's clock may have been set back.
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

/**
 * How a card responds to touch. Its animated styles are created on the first touch, because most cards are never
 * touched.
 */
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
    // Also called if the row is reused for another item during the animation. This one was still archived.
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

/** The gestures for pressing and swiping a card. */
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
