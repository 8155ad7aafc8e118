import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { settlePicture } from '@libs/uikit-rn/animation/motion';
import type { Size } from '@libs/uikit-rn/gallery/fitImage';
import { usePinch } from '@libs/uikit-rn/gallery/usePinch';
import {
  atRest,
  fromCentre,
  reach,
  resisted,
  settled,
  type Zoom,
  zoomedBy,
} from '@libs/uikit-rn/gallery/zoom';

/**
 * Moves and zooms a photo behind a frame. On release, the photo returns to filling the whole frame. Runs on the UI
 * thread.
 */
export function useCropGestures(photo: Size, frame: Size, stage: Size) {
  const zoom = useSharedValue<Zoom>(atRest);
  const dragStart = useSharedValue<Zoom>(atRest);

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
  const pinching = usePinch({ zoom, stage, onEnd: settle });

  return {
    zoom,
    gesture: Gesture.Simultaneous(dragging, pinching),
    /** For the mouse wheel: zooms around a point of the stage, without an animation. */
    zoomBy: (factor: number, x: number, y: number) =>
      zoom.set(zoomedBy(factor, fromCentre(stage, x, y), zoom.get(), photo, frame)),
  };
}
