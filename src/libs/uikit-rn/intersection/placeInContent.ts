import { findNodeHandle, UIManager, type View } from 'react-native';

export type Place = { top: number; height: number };
export type TellPlace = (element: View, scroller: unknown, tell: (place: Place) => void) => void;

/** Where an element lies in the content of a scroll view, by layout alone: neither scrolling nor transforms count. */
export const placeInContent: TellPlace = (element, scroller, tell) => {
  const handle = handleOf(element);
  const scrollerHandle = handleOf(scroller);
  if (!handle || !scrollerHandle) return;
  const isElsewhere = () => {}; // on its way in or out, and measured again when it is there
  UIManager.measureLayout(handle, scrollerHandle, isElsewhere, (_left, top, _width, height) =>
    tell({ top, height }),
  );
};

/** A handle is its own. */
const handleOf = (view: unknown) => findNodeHandle(view as number);
