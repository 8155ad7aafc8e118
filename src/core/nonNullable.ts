/** For `filter`: drops what is missing. */
export const nonNullable = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;
