/** The big title moves by this fraction of the scroll distance. */
const BIG_TITLE_ANIMATION_LAG = 4;

/** The layout of a header whose content is scrolled by `scrollOffset`. The header collapses over `distance`. */
export function parallax(scrollOffset: number, distance: number) {
  'worklet';
  const scrolled = Math.max(scrollOffset, 0);
  const way = distance > 0 ? Math.min(scrolled / distance, 1) : 1;
  const room = Math.max(distance, 0);
  return {
    /** From 0 (expanded) to 1 (collapsed). */
    way,
    /** How far its lower edge has moved up. */
    lift: Math.min(scrolled, room),
    titleLift: Math.min(scrolled / BIG_TITLE_ANIMATION_LAG, room),
  };
}
