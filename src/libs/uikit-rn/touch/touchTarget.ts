/** In points. The minimum size of a comfortable touch target. */
export const touchTarget = 44;

/** The `hitSlop` that a control of this size needs. */
export const hitSlopFor = (side: number): number => Math.max(0, (touchTarget - side) / 2);
