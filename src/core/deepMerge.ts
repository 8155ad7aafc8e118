type Fields = Record<string, unknown>;

/** True for plain objects, but not for lists, dates or class instances. */
export function isPlainRecord(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/** Returns the merged value of a field, or undefined to merge it as usual. */
type Customizer = (base: unknown, over: unknown, field: string) => unknown;

function mergeFields(base: object, over: object, customize?: Customizer): object {
  const merged = new Map<string, unknown>(Object.entries(base));
  for (const [field, value] of Object.entries(over)) {
    const held = merged.get(field);
    merged.set(field, customize?.(held, value, field) ?? mergeValue(held, value, customize));
  }
  return Object.fromEntries(merged);
}

function mergeValue(base: unknown, over: unknown, customize?: Customizer): unknown {
  if (over === undefined) return base;
  return isPlainRecord(base) && isPlainRecord(over) ? mergeFields(base, over, customize) : over;
}

/** Merges plain objects recursively. For other values the later one wins, unless it is undefined. */
export const deepMerge = <Base extends object, Over extends object>(base: Base, over: Over): Base & Over =>
  mergeFields(base, over) as Base & Over;

/** Merges any number of records into a copy of the first one. */
export function pureMergeWith<Target extends object, Source extends object>(
  target: Target,
  sources: readonly (Source | undefined)[],
  customize?: Customizer,
): Target & Source {
  let merged: object = { ...target };
  for (const source of sources) merged = mergeFields(merged, source ?? {}, customize);
  return merged as Target & Source;
}
