import { useEffect } from 'react';
import type { ScrollView } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';
import { useMicroBottomSheetContext } from './MicroBottomSheetContext';

/** A browser that scrolls takes the touch away from the sheet, so it may not scroll what the sheet will follow. */
export function useSharedTouches(scroller: AnimatedRef<ScrollView>): void {
  const { animatedSheetState, enableContentPanningGesture } = useMicroBottomSheetContext();
  useEffect(() => {
    if (!enableContentPanningGesture) return undefined;
    const list: HTMLElement = scroller.current?.getScrollableNode();
    let startY = 0;
    const start = ({ touches }: TouchEvent) => {
      startY = touches[0]!.clientY;
    };
    const move = (event: TouchEvent) => {
      const isPulledDown = list.scrollTop <= 0 && event.touches[0]!.clientY > startY;
      if (event.cancelable && (isPulledDown || animatedSheetState.get() !== 'EXTENDED'))
        event.preventDefault();
    };
    list.addEventListener('touchstart', start, { passive: true });
    list.addEventListener('touchmove', move, { passive: false });
    return () => {
      list.removeEventListener('touchstart', start);
      list.removeEventListener('touchmove', move);
    };
  }, [scroller, animatedSheetState, enableContentPanningGesture]);
}
