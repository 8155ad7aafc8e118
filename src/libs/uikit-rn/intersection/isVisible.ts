/** Relative to the list's content. */
type Stretch = { top: number; height: number };
type HitSettings = { minVisiblePercent: number; minFillViewportPercent: number };

/** True if enough of the element is visible, or if it fills enough of the viewport. */
export function isVisible(element: Stretch, viewport: Stretch, hit: HitSettings): boolean {
  'worklet';
  const bottom = Math.min(element.top + element.height, viewport.top + viewport.height);
  const seen = bottom - Math.max(element.top, viewport.top);
  if (seen <= 0) return false;
  // Sizes are rounded to whole pixels, so a fully visible element may appear slightly smaller.
  const slack = 0.5;
  return (
    100 * (seen + slack) >= hit.minVisiblePercent * element.height ||
    100 * (seen + slack) >= hit.minFillViewportPercent * viewport.height
  );
}
