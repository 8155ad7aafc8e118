import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { UseMouse } from './useMouse';

/**
 * How many milliseconds without events must pass before the wheel turns another page, because one swipe on a touch
 * pad sends many events.
 */
const restTime = 200;

/** Scrolling zooms, and scrolling sideways changes the page. So do the arrow keys. */
export const useMouse: UseMouse = (stage, { zoomBy, turnBy }) => {
  const zoom = usePersistCallback(zoomBy);
  const turn = usePersistCallback(turnBy);
  useEffect(() => {
    const element = stage.current as unknown as HTMLElement | null;
    let turnedAt = 0;
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      const { deltaX, deltaY, ctrlKey, clientX, clientY, timeStamp } = event;
      if (Math.abs(deltaX) > Math.abs(deltaY)) {
        if (timeStamp - turnedAt > restTime) turn(Math.sign(deltaX));
        turnedAt = timeStamp;
        return;
      }
      const { left, top } = element!.getBoundingClientRect();
      // Browsers report a pinch on a touch pad as small wheel movements with the Ctrl key.
      zoom(Math.exp(-deltaY * (ctrlKey ? 0.01 : 0.002)), clientX - left, clientY - top);
    };
    const onKeyDown = ({ key }: KeyboardEvent) => {
      if (key === 'ArrowLeft') turn(-1);
      if (key === 'ArrowRight') turn(1);
    };
    element?.addEventListener('wheel', onWheel, { passive: false });
    window.addEventListener('keydown', onKeyDown);
    return () => {
      element?.removeEventListener('wheel', onWheel);
      window.removeEventListener('keydown', onKeyDown);
    };
  }, [stage, zoom, turn]);
};
