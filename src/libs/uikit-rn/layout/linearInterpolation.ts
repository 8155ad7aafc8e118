type Point = readonly [x: number, y: number];

/**
 * A function that connects these points with straight lines. The points must be sorted by x. Outside them, the
 * value is constant.
 */
export function linearInterpolation(points: readonly Point[]): (x: number) => number {
  return (x) => {
    const next = points.findIndex(([end]) => x <= end);
    if (next <= 0) return (points.at(next) ?? [0, 0])[1];
    const [startX, startY] = points[next - 1]!;
    const [endX, endY] = points[next]!;
    if (startY === endY) return startY; // the ends may be infinite
    return startY + ((endY - startY) * (x - startX)) / (endX - startX);
  };
}
