import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedReaction, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { settle, settlePicture } from '../animation/motion';
import type { Size } from './fitImage';
import type { Stage } from './stage';
import { leavesGallery, pageAfterSwipe, pullProgress } from './swipes';
import { usePinch } from './usePinch';
import {
  atRest,
  closeUpScale,
  dragged,
  fromCentre,
  isZoomed,
  type Point,
  resisted,
  settled,
  type Zoom,
  zoomedAround,
  zoomedBy,
} from './zoom';

/** In seconds. A released picture glides as far as its speed would take it in this time. */
const glide = 0.15;
/** The space between two pictures. */
export const pageGap = 16;

type Options = {
  stage: Stage;
  frame: Size;
  lastPage: number;
  canSwipeDown: boolean;
  keepsSwipedPicture: boolean;
  /** Called with 1 while the picture is in place, and with lower values the further it is dragged out. */
  onSwipeDown?: (value: number) => void;
  onSwipeDownEnd: () => void;
};
type Drag = { kind: 'none' | 'page' | 'picture' | 'pull'; zoom: Zoom; position: number };

/** Moves and zooms the pictures by touch and mouse. Runs on the UI thread. */
export function useGalleryGestures({
  stage,
  frame,
  lastPage,
  canSwipeDown,
  keepsSwipedPicture,
  onSwipeDown,
  onSwipeDownEnd,
}: Options) {
  const { position, aim, page, zoom, pull, pictures } = stage;
  const drag = useSharedValue<Drag>({ kind: 'none', zoom: atRest, position: 0 });
  const touch = useSharedValue<Point>({ x: 0, y: 0 });
  const pageWidth = frame.width + pageGap;

  const picture = (): Size => {
    'worklet';
    const size = pictures.get()[page.get()];
    return size?.width ? size : frame;
  };
  /** Makes gestures apply to the visible picture, and resets the size of the previous one. */
  const selectVisible = () => {
    'worklet';
    const seen = Math.min(Math.max(Math.round(position.get()), 0), lastPage);
    if (seen === page.get()) return;
    page.set(seen);
    zoom.set(atRest);
  };
  const goTo = (next: number, velocity = 0) => {
    'worklet';
    const arrive = (isThere?: boolean) => {
      'worklet';
      if (isThere) selectVisible();
    };
    const to = Math.min(Math.max(next, 0), lastPage);
    aim.set(to);
    position.set(withSpring(to, { ...settle, velocity }, arrive));
  };
  const holdInBounds = (held: Zoom) => {
    'worklet';
    zoom.set(withTiming(settled(held, picture(), frame), settlePicture));
  };
  const letGo = (velocity: number) => {
    'worklet';
    const { x, y } = pull.get();
    if (!leavesGallery(y, velocity, frame.height)) {
      pull.set(withTiming({ x: 0, y: 0 }, settlePicture));
      return;
    }
    if (keepsSwipedPicture) {
      scheduleOnRN(onSwipeDownEnd);
      return;
    }
    const leave = (isGone?: boolean) => {
      'worklet';
      if (isGone) scheduleOnRN(onSwipeDownEnd);
    };
    pull.set(withTiming({ x, y: frame.height }, { duration: 200, easing: Easing.linear }, leave));
  };

  const dragging = Gesture.Pan()
    .maxPointers(1)
    .onBegin(({ x, y }) => touch.set({ x, y }))
    .onStart((now) => {
      selectVisible();
      // The gesture's own translation is still 0 here, so the direction is calculated from where the touch started.
      const way = { x: now.x - touch.get().x, y: now.y - touch.get().y };
      const isBetweenPages = Math.abs(position.get() - page.get()) > 0.01;
      let kind: Drag['kind'] = 'none';
      if (isBetweenPages) kind = 'page';
      else if (isZoomed(zoom.get())) kind = 'picture';
      else if (Math.abs(way.x) > Math.abs(way.y)) kind = 'page';
      else if (canSwipeDown && way.y > 0) kind = 'pull';
      drag.set({ kind, zoom: zoom.get(), position: position.get() });
    })
    .onUpdate(({ translationX, translationY }) => {
      const start = drag.get();
      if (start.kind === 'pull') pull.set({ x: translationX, y: Math.max(translationY, 0) });
      let sideways = start.kind === 'page' ? translationX : 0;
      if (start.kind === 'picture') {
        const way = { x: translationX, y: translationY };
        const { x, y, beyond } = dragged(start.zoom, way, picture(), frame);
        zoom.set({ scale: start.zoom.scale, x, y });
        sideways = beyond;
      }
      position.set(resisted(start.position - sideways / pageWidth, 0, lastPage));
    })
    .onEnd(({ velocityX, velocityY }, isDone) => {
      // A second finger also ends the drag, but that isn't a flick.
      const speed = isDone ? { x: velocityX, y: velocityY } : { x: 0, y: 0 };
      const { kind } = drag.get();
      if (kind === 'pull') letGo(speed.y);
      if (kind === 'picture') {
        const { scale, x, y } = zoom.get();
        holdInBounds({ scale, x: x + speed.x * glide, y: y + speed.y * glide });
      }
      if (position.get() === page.get()) return;
      const velocity = -speed.x / pageWidth;
      goTo(pageAfterSwipe(page.get(), position.get(), velocity, lastPage), velocity);
    });

  const pinching = usePinch({
    zoom,
    stage: frame,
    onStart: () => {
      'worklet';
      selectVisible();
      goTo(page.get());
    },
    onEnd: () => {
      'worklet';
      holdInBounds(zoom.get());
    },
  });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      selectVisible();
      const now = zoom.get();
      const closeUp = zoomedAround(now, closeUpScale(picture(), frame), fromCentre(frame, x, y));
      holdInBounds(isZoomed(now) ? atRest : closeUp);
    });

  useAnimatedReaction(
    () => pullProgress(pull.get().y, frame.height),
    (progress, before) => {
      if (onSwipeDown && before !== null && progress !== before) scheduleOnRN(onSwipeDown, 1 - progress);
    },
  );

  return {
    gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(dragging, pinching)),
    turnBy: (pages: number) => goTo(aim.get() + pages),
    /** For the mouse wheel: zooms around a point of the frame, without an animation. */
    zoomBy: (factor: number, x: number, y: number) => {
      selectVisible();
      zoom.set(zoomedBy(factor, fromCentre(frame, x, y), zoom.get(), picture(), frame));
    },
  };
}
