import type { Camera, CameraEvent, Corners, MapViewProps } from './types';

export const zooms = { least: 2, most: 21, mostOfTiles: 19 };
/** Where the map starts unless it is sent elsewhere first. */
const home: Camera = { point: { lat: 55.7558, lon: 37.6176 }, zoom: 15 };

/** Map libraries stop at whole pixels, so a camera one or two pixels away has arrived. */
function isThere({ point, zoom }: Camera, aim: Camera): boolean {
  const pixel = 360 / (256 * 2 ** aim.zoom);
  const isNear = (a: number, b: number) => Math.abs(a - b) < 2 * pixel;
  return (
    Math.abs(zoom - aim.zoom) < 0.01 && isNear(point.lat, aim.point.lat) && isNear(point.lon, aim.point.lon)
  );
}

const report = (camera: Camera, finished: boolean): CameraEvent => ({ nativeEvent: { ...camera, finished } });

/**
 * Converts what a map library reports about its camera into the events that `MapViewProps` promises. Returns
 * undefined if there is nothing to report.
 */
export function createCameraReports() {
  let seen = home;
  let told: Camera | undefined;
  let aim: Camera | undefined;
  let isMoving = false;
  const now = () => aim ?? seen;
  return {
    /** Where the camera is, or is about to be. */
    now,
    hasBegun: () => told !== undefined,
    /** Call it when the map becomes visible. */
    begins(): CameraEvent {
      told = seen;
      return report(seen, true);
    },
    /** Call it when the app moves the camera. Returns the new position. */
    isSentTo({ point = now().point, zoom = now().zoom }: Partial<Camera>): Camera {
      const to = { point, zoom: Math.min(Math.max(zoom, zooms.least), zooms.most) };
      if (told) aim = to;
      else seen = to;
      return to;
    },
    /** Call it when the customer starts moving the map. */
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
      // This is the end of an earlier movement. The one the app asked for is still in progress.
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
