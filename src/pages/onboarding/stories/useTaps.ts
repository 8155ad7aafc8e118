import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** How far the finger of a tap may move. */
const SLIP = 10;

/** Tells taps from what ends in a press as well: a hold in a browser, and a swipe everywhere. */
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
      const hasMoved = Math.hypot(end.pageX - pageX, end.pageY - pageY) > SLIP; // keys and screen readers have no place
      return !wasHeld.current && !hasMoved;
    },
  };
}
