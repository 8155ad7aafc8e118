import type { TellPlace } from './placeInContent';

export const placeInContent: TellPlace = (view, scroller, tell) => {
  const element = view as unknown as HTMLElement;
  tell({ top: offsetInPage(element) - offsetInPage(scroller as HTMLElement), height: element.offsetHeight });
};

function offsetInPage(element: HTMLElement): number {
  const parent = element.offsetParent as HTMLElement | null;
  return element.offsetTop + (parent ? parent.clientTop + offsetInPage(parent) : 0);
}
