import type { RefObject } from 'react';
import { Gesture, type GestureType, type PanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { animate } from './animate';
import { closesOnRelease, getDraggedOffset } from './geometry';

type PanSetting =
  | 'enabled'
  | 'activeOffsetX'
  | 'activeOffsetY'
  | 'failOffsetX'
  | 'failOffsetY'
  | 'minDistance';
export type PanSettings = { [Name in PanSetting]?: Parameters<PanGesture[Name]>[0] };

type Sheet = {
  offset: SharedValue<number>;
  layout: SharedValue<{ width: number; height: number }>;
  close: (velocity?: number) => void;
  /** Called when the sheet has returned to its place. */
  onReturned: () => void;
  scrollableContentOffsetY: SharedValue<number>;
  /** Settings for the gesture on the content. */
  contentSettings: PanSettings & { withRef: RefObject<GestureType | undefined> };
};

/** Leaves horizontal drags to the content. */
const vertical: PanSettings = { activeOffsetY: [-8, 8], failOffsetX: [-16, 16] };

/** Lets the sheet be dragged by its handle or its content, which may be a list. */
export function useMicroBottomSheetGestures({
  offset,
  layout,
  close,
  onReturned,
  scrollableContentOffsetY,
  contentSettings,
}: Sheet) {
  const start = useSharedValue({ startY: 0, startScroll: 0, translationY: 0 });

  const pull = (distance: number) => {
    offset.set(distance);
    scrollableContentOffsetY.set(0);
  };
  const letGo = (translationY: number, velocityY = 0) => {
    'worklet';
    if (closesOnRelease({ offset: offset.get(), height: layout.get().height, velocityY, translationY }))
      close(velocityY);
    else offset.set(animate(0, velocityY, onReturned));
  };
  const drag = (source: 'HANDLE' | 'CONTENT') =>
    Gesture.Pan()
      .onStart(({ translationY }) => {
        const startScroll = source === 'CONTENT' ? Math.max(0, scrollableContentOffsetY.get()) : 0;
        start.set({ startY: offset.get(), startScroll, translationY });
      })
      .onUpdate(({ translationY }) => {
        const { startY, startScroll, translationY: before } = start.get();
        offset.set(getDraggedOffset({ startY, startScroll, translationY: translationY - before }));
        // The list may report its position a frame or two late, but it is at its top by now.
        if (startY === 0 && startScroll > 0 && offset.get() > 0) scrollableContentOffsetY.set(0);
      })
      .onEnd(({ translationY, velocityY }, isReleased) => {
        // If the customer was scrolling the list, its speed must not move the sheet.
        const isOfSheet = isReleased && start.get().startScroll === 0;
        letGo(translationY, isOfSheet ? velocityY : 0);
      });

  const contentGestureHandler = drag('CONTENT');
  for (const [name, value] of Object.entries({ ...vertical, ...contentSettings }))
    (contentGestureHandler[name as PanSetting] as (setting: unknown) => PanGesture)(value);
  return { headerGestureHandler: drag('HANDLE'), contentGestureHandler, pull, letGo };
}
