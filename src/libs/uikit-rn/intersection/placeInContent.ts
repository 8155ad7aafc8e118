import { findNodeHandle, UIManager, type View } from 'react-native';

export type Place = { top: number; height: number };
export type TellPlace = (element: View, scroller: unknown, tell: (place: Place) => void) => void;

/** Finds the place of an element in the content of a scroll view, without scrolling and transforms. */
export const placeInContent: TellPlace = (element, scroller, tell) => {
  const handle = handleOf(element);
  const scrollerHandle = handleOf(scroller);
  if (!handle || !scrollerHandle) return;
  const isElsewhere = () => {}; // not in the list now; when it is back, it is measured again
  UIManager.measureLayout(handle, scrollerHandle, isElsewhere, (_left, top, _width, height) =>
    tell({ top, height }),
  );
};

/** Also takes a handle, which it returns as it is. */
const handleOf = (view: unknown) => findNodeHandle(view as number);
