import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { UseMouse } from './useMouse';

/** Milliseconds without events before the wheel turns another page: one swipe on a touch pad sends many. */
const restTime = 200;

/** The wheel zooms, and turns pages when it moves sideways. The arrow keys turn pages, too. */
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
      // Browsers report a pinch on a touch pad as a wheel with the control key, in small steps.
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
