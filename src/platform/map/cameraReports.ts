import type { Camera, CameraEvent, Corners, MapViewProps } from './types';

export const zooms = { least: 2, most: 21, mostOfTiles: 19 };
/** Where a map begins unless it is sent somewhere before. */
const home: Camera = { point: { lat: 55.7558, lon: 37.6176 }, zoom: 15 };

/** Map libraries stop at a whole pixel, so a camera that is a pixel or two away is where it should be. */
function isThere({ point, zoom }: Camera, aim: Camera): boolean {
  const pixel = 360 / (256 * 2 ** aim.zoom);
  const isNear = (a: number, b: number) => Math.abs(a - b) < 2 * pixel;
  return (
    Math.abs(zoom - aim.zoom) < 0.01 && isNear(point.lat, aim.point.lat) && isNear(point.lon, aim.point.lon)
  );
}

const report = (camera: Camera, finished: boolean): CameraEvent => ({ nativeEvent: { ...camera, finished } });

/**
 * Turns what a map library says of its camera into the events that `MapViewProps` promises. Undefined: nothing to tell.
 */
export function createCameraReports() {
  let seen = home;
  let told: Camera | undefined;
  let aim: Camera | undefined;
  let isMoving = false;
  const now = () => aim ?? seen;
  return {
    /** Where the camera is, or will be in a moment. */
    now,
    hasBegun: () => told !== undefined,
    /** The map can be seen. */
    begins(): CameraEvent {
      told = seen;
      return report(seen, true);
    },
    /** The app sends the camera somewhere. Returns where it has to go. */
    isSentTo({ point = now().point, zoom = now().zoom }: Partial<Camera>): Camera {
      const to = { point, zoom: Math.min(Math.max(zoom, zooms.least), zooms.most) };
      if (told) aim = to;
      else seen = to;
      return to;
    },
    /** From now on it is the customer who moves the map. */
    isTouched(): void {
      aim = undefined;
    },
    moves(camera: Camera): CameraEvent | undefined {
      if (!told) return undefined;
      seen = camera;
      if (aim || (!isMoving && isThere(camera, told))) return undefined;
      isMoving = true;
      return report(camera, false);
    },
    stops(camera: Camera): CameraEvent | undefined {
      if (!told) return undefined;
      seen = camera;
      // This ends an earlier movement. The one that the app has asked for is still under way.
      if (aim && !isThere(camera, aim)) return undefined;
      const hasMoved = isMoving || !isThere(aim ?? camera, told);
      seen = told = aim ?? camera;
      aim = undefined;
      isMoving = false;
      return hasMoved ? report(seen, true) : undefined;
    },
  };
}

export function tellCamera(
  event: CameraEvent | undefined,
  { onCameraPositionChange, onCameraPositionChangeEnd }: MapViewProps,
): void {
  if (!event) return;
  onCameraPositionChange?.(event);
  if (event.nativeEvent.finished) onCameraPositionChangeEnd?.(event);
}

export const cornersOf = (left: number, bottom: number, right: number, top: number): Corners => ({
  topLeft: { lat: top, lon: left },
  topRight: { lat: top, lon: right },
  bottomLeft: { lat: bottom, lon: left },
  bottomRight: { lat: bottom, lon: right },
});
