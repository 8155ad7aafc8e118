// The layout of a row is calculated from the size of its stars. These are worklets, so that the size can be
// animated.

/** 2, 4, 8 and 10 for the sizes 8, 16, 24 and 48, and interpolated in between. */
export function gapAfterStar(height: number): number {
  'worklet';
  if (height < 16) return height / 4;
  return height < 24 ? height / 2 - 4 : height / 12 + 6;
}

/** The two small stars of "5+". */
export function extraStars(height: number) {
  'worklet';
  return {
    offset: height / 12,
    upper: height / 3,
    lower: height / 3 - 2,
    /** How far the lower star is below and to the left of the upper one. */
    shift: height / 15,
  };
}

/** How the fifth star makes room for them. `lean` is 0 when it is upright, and 1 when it is tilted to the left. */
export function fifthStarPose(height: number, lean: number) {
  'worklet';
  return [
    { translateX: (-height / 12) * lean },
    { rotate: `${-10 * lean}deg` },
    { translateY: (-height / 30) * lean },
  ];
}
