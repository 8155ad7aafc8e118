type Fields = Record<string, unknown>;

/** A record of plain fields: no list, date or other object with a nature of its own. */
export function isPlainRecord(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

const merge = (base: unknown, over: unknown): unknown =>
  over === undefined ? base : isPlainRecord(base) && isPlainRecord(over) ? deepMerge(base, over) : over;

/** Records are joined at every depth; of anything else the later one stays, unless it is absent. */
export function deepMerge(base: object, over: object): object {
  const merged = new Map<string, unknown>(Object.entries(base));
  for (const [key, value] of Object.entries(over)) merged.set(key, merge(merged.get(key), value));
  return Object.fromEntries(merged);
}
