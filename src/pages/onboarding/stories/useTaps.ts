import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** How far a finger may move during a tap. */
const SLIP = 10;

/** Distinguishes taps from other gestures that also cause a press: holding in a browser, and swiping everywhere. */
export function useTaps() {
  const wasHeld = useRef(false);
  const start = useRef({ pageX: 0, pageY: 0 });
  return {
    handlePressIn: ({ nativeEvent }: GestureResponderEvent) => {
      wasHeld.current = false;
      start.current = nativeEvent;
    },
    noteHold: () => {
      wasHeld.current = true;
    },
    isTap: ({ nativeEvent: end }: GestureResponderEvent) => {
      const { pageX, pageY } = start.current;
      // A press by keyboard or screen reader has no position, and never counts as moved.
      const hasMoved = Math.hypot(end.pageX - pageX, end.pageY - pageY) > SLIP;
      return !wasHeld.current && !hasMoved;
    },
  };
}
