import { useEffect, useRef, useState } from 'react';
import type { CameraEvent, MapViewProps, Point } from '@platform/map';

export type Centre = Point & { zoom?: number };

type Options = {
  defaultCenter?: Point;
  onCameraPositionChange?: MapViewProps['onCameraPositionChange'];
  onCameraPositionEndChange?: (event: CameraEvent) => void;
  onChangeDragging?: (isDragging: boolean, centre: Centre | undefined) => void;
};

/** Smaller differences are caused by the map's rounding. */
export const floatsNotEq = (a: number | undefined, b: number | undefined): boolean =>
  a?.toFixed(7) !== b?.toFixed(7);

/**
 * Remembers the centre and zoom the screen already knows. The end of a movement is only reported if it differs from
 * these, which excludes movements by the screen itself.
 */
export function useHeldCamera({
  defaultCenter,
  onCameraPositionChange,
  onCameraPositionEndChange,
  onChangeDragging,
}: Options) {
  const held = useRef<{ centre?: Centre; zoom: number; hasBegun: boolean }>({
    centre: defaultCenter,
    zoom: 15,
    hasBegun: false,
  });
  const [centre, setCentre] = useState<Centre | undefined>(defaultCenter);
  const [isDragging, setDragging] = useState(false);
  useEffect(() => onChangeDragging?.(isDragging, centre), [onChangeDragging, isDragging, centre]);

  const hold = (to: { centre?: Centre; zoom?: number }) => {
    if (to.zoom) held.current.zoom = to.zoom;
    if (!to.centre) return;
    held.current.centre = to.centre;
    setCentre(to.centre);
  };

  const onCamera = (event: CameraEvent) => {
    const { current } = held;
    // The first event only reports the initial position.
    if (!current.hasBegun) return void (current.hasBegun = true);
    onCameraPositionChange?.(event);
    const { point, zoom, finished } = event.nativeEvent;
    setDragging(!finished);
    if (!finished) return;
    const isCentreNew =
      floatsNotEq(current.centre?.lat, point.lat) || floatsNotEq(current.centre?.lon, point.lon);
    const isZoomNew = zoom !== current.zoom;
    hold({ centre: isCentreNew ? point : undefined, zoom });
    if (isCentreNew || isZoomNew) onCameraPositionEndChange?.(event);
  };

  return { isDragging, hold, onCamera };
}
