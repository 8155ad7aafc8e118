import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { settlePicture } from '@libs/uikit-rn/animation/motion';
import type { Size } from '@libs/uikit-rn/gallery/fitImage';
import {
  atRest,
  heldScale,
  type Point,
  reach,
  resisted,
  settled,
  type Zoom,
  zoomedAround,
} from '@libs/uikit-rn/gallery/zoom';

/** Moves and zooms a photo behind a frame, which it always fills in the end. All of it runs on the UI thread. */
export function useCropGestures(photo: Size, frame: Size, stage: Size) {
  const zoom = useSharedValue<Zoom>(atRest);
  const dragStart = useSharedValue<Zoom>(atRest);
  const pinchStart = useSharedValue<{ zoom: Zoom; at: Point }>({ zoom: atRest, at: atRest });

  const fromCentre = (x: number, y: number): Point => {
    'worklet';
    return { x: x - stage.width / 2, y: y - stage.height / 2 };
  };
  const settle = () => {
    'worklet';
    zoom.set(withTiming(settled(zoom.get(), photo, frame), settlePicture));
  };
  const dragging = Gesture.Pan()
    .maxPointers(1)
    .onStart(() => dragStart.set(zoom.get()))
    .onUpdate(({ translationX, translationY }) => {
      const { scale, x, y } = dragStart.get();
      const limit = reach(photo, frame, scale);
      zoom.set({
        scale,
        x: resisted(x + translationX, -limit.x, limit.x),
        y: resisted(y + translationY, -limit.y, limit.y),
      });
    })
    .onEnd(settle);
  const pinching = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => pinchStart.set({ zoom: zoom.get(), at: fromCentre(focalX, focalY) }))
    .onUpdate(({ scale, focalX, focalY, numberOfPointers }) => {
      // Where one finger has gone, the other's place is no centre.
      if (numberOfPointers < 2) return;
      const start = pinchStart.get();
      const next = heldScale(start.zoom.scale * scale);
      zoom.set(zoomedAround(start.zoom, next, start.at, fromCentre(focalX, focalY)));
    })
    .onEnd(settle);

  return {
    zoom,
    gesture: Gesture.Simultaneous(dragging, pinching),
    /** With a mouse's wheel: at once, around a point of the stage. */
    zoomBy: (factor: number, x: number, y: number) => {
      const now = zoom.get();
      const { scale } = settled({ ...now, scale: now.scale * factor }, photo, frame);
      zoom.set(settled(zoomedAround(now, scale, fromCentre(x, y)), photo, frame));
    },
  };
}
