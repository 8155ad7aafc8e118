import { findNodeHandle, UIManager, type View } from 'react-native';

export type Place = { top: number; height: number };
export type TellPlace = (element: View, scroller: unknown, tell: (place: Place) => void) => void;

/** Finds an element's position within the content of a scroll view, ignoring scrolling and transforms. */
export const placeInContent: TellPlace = (element, scroller, tell) => {
  const handle = handleOf(element);
  const scrollerHandle = handleOf(scroller);
  if (!handle || !scrollerHandle) return;
  const isElsewhere = () => {}; // it isn't in the list at the moment, and will be measured again when it returns
  UIManager.measureLayout(handle, scrollerHandle, isElsewhere, (_left, top, _width, height) =>
    tell({ top, height }),
  );
};

/** Also accepts a handle, and returns it unchanged. */
const handleOf = (view: unknown) => findNodeHandle(view as number);
