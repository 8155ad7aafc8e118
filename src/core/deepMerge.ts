type Fields = Record<string, unknown>;

/** True for plain objects, but not for lists, dates or class instances. */
export function isPlainRecord(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

const merge = (base: unknown, over: unknown): unknown =>
  over === undefined ? base : isPlainRecord(base) && isPlainRecord(over) ? deepMerge(base, over) : over;

/** Merges plain objects recursively. For other values the later one wins, unless it is undefined. */
export function deepMerge<Base extends object, Over extends object>(base: Base, over: Over): Base & Over {
  const merged = new Map<string, unknown>(Object.entries(base));
  for (const [key, value] of Object.entries(over)) merged.set(key, merge(merged.get(key), value));
  return Object.fromEntries(merged) as Base & Over;
}
