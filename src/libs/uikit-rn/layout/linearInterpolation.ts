type Point = readonly [x: number, y: number];

/** A function through these points, in rising x, with straight lines between them. Beyond the ends it stays level. */
export function linearInterpolation(points: readonly Point[]): (x: number) => number {
  return (x) => {
    const next = points.findIndex(([end]) => x <= end);
    if (next <= 0) return (points.at(next) ?? [0, 0])[1];
    const [startX, startY] = points[next - 1]!;
    const [endX, endY] = points[next]!;
    if (startY === endY) return startY; // the ends may lie at infinity
    return startY + ((endY - startY) * (x - startX)) / (endX - startX);
  };
}
