import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import type { Size } from './fitImage';
import { atRest, fromCentre, heldScale, type Point, type Zoom, zoomedAround } from './zoom';

type Options = {
  zoom: SharedValue<Zoom>;
  /** The size of the view that receives the gesture. */
  stage: Size;
  /** Both are worklets. */
  onStart?: () => void;
  onEnd: () => void;
};

/** Zooms a picture around two fingers. */
export function usePinch({ zoom, stage, onStart, onEnd }: Options) {
  const start = useSharedValue<{ zoom: Zoom; at: Point }>({ zoom: atRest, at: atRest });
  return Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      onStart?.();
      start.set({ zoom: zoom.get(), at: fromCentre(stage, focalX, focalY) });
    })
    .onUpdate(({ scale, focalX, focalY, numberOfPointers }) => {
      // When one finger is lifted, the centre of the gesture jumps to the other.
      if (numberOfPointers < 2) return;
      const { zoom: before, at } = start.get();
      zoom.set(zoomedAround(before, heldScale(before.scale * scale), at, fromCentre(stage, focalX, focalY)));
    })
    .onEnd(() => onEnd());
}
