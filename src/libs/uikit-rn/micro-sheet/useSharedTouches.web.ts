import { useEffect } from 'react';
import type { ScrollView } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { useMicroBottomSheetContext } from './MicroBottomSheetContext';

/**
 * Once a browser starts scrolling, the sheet no longer receives touches. So this prevents scrolling when the sheet
 * should move. If the list reaches its top while scrolling, this moves the sheet itself.
 */
export function useSharedTouches(scroller: AnimatedRef<ScrollView>): void {
  const { animatedSheetState, enableContentPanningGesture, ...sheet } = useMicroBottomSheetContext();
  const pull = usePersistCallback(sheet.pull);
  const letGo = usePersistCallback(sheet.letGo);
  useEffect(() => {
    if (!enableContentPanningGesture) return undefined;
    const list: HTMLElement = scroller.current?.getScrollableNode();
    /** The position of the finger when there was last something to scroll. */
    let scrolledAt = 0;
    let pulledBy = 0;
    const start = ({ touches }: TouchEvent) => {
      scrolledAt = touches[0]!.clientY;
      pulledBy = 0;
    };
    const move = (event: TouchEvent) => {
      const y = event.touches[0]!.clientY;
      const isOpen = animatedSheetState.get() === 'EXTENDED';
      const isPulledDown = list.scrollTop <= 0 && y > scrolledAt;
      if (event.cancelable) {
        if (isPulledDown || !isOpen) event.preventDefault();
      } else if (isPulledDown || !isOpen) {
        pulledBy = Math.max(0, y - scrolledAt);
        pull(pulledBy);
      } else scrolledAt = y;
    };
    const end = () => pulledBy > 0 && letGo(pulledBy);
    list.addEventListener('touchstart', start, { passive: true });
    list.addEventListener('touchmove', move, { passive: false });
    list.addEventListener('touchend', end);
    list.addEventListener('touchcancel', end);
    return () => {
      list.removeEventListener('touchstart', start);
      list.removeEventListener('touchmove', move);
      list.removeEventListener('touchend', end);
      list.removeEventListener('touchcancel', end);
    };
  }, [scroller, animatedSheetState, enableContentPanningGesture, pull, letGo]);
}
