/** Use it with `filter` to drop null and undefined. */
export const nonNullable = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;
