/** How far to scroll down to hide the description, and up to show it again. */
const SCROLL_BOTTOM_EDGE = 10;
const SCROLL_TOP_EDGE = 30;

export type Collapse = {
  isShown: boolean;
  /** The lowest offset since the description appeared, or the highest since it was hidden. */
  turnedAt: number;
};

export const atTop: Collapse = { isShown: true, turnedAt: 0 };

/** Whether the description is shown after scrolling to this offset. */
export function afterScroll({ isShown, turnedAt }: Collapse, offset: number): Collapse {
  'worklet';
  if (offset <= 0) return { isShown: true, turnedAt: 0 };
  const turn = isShown ? Math.min(turnedAt, offset) : Math.max(turnedAt, offset);
  const hasChanged = isShown ? offset > turn + SCROLL_BOTTOM_EDGE : offset < turn - SCROLL_TOP_EDGE;
  return hasChanged ? { isShown: !isShown, turnedAt: offset } : { isShown, turnedAt: turn };
}
