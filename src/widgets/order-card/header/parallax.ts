/** The big title moves by a part of the way that the content is scrolled. */
const BIG_TITLE_ANIMATION_LAG = 4;

/** How a header looks whose content is scrolled by `scrollOffset`. It collapses over `distance`. */
export function parallax(scrollOffset: number, distance: number) {
  'worklet';
  const scrolled = Math.max(scrollOffset, 0);
  const way = distance > 0 ? Math.min(scrolled / distance, 1) : 1;
  const room = Math.max(distance, 0);
  return {
    /** 0 while it is open, 1 once it has collapsed. */
    way,
    /** How far its lower edge has risen. */
    lift: Math.min(scrolled, room),
    titleLift: Math.min(scrolled / BIG_TITLE_ANIMATION_LAG, room),
  };
}
