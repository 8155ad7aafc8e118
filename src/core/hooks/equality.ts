/**
 * Whether two records have equal values in these fields. A field is a name, or a function that reads a value. Other
 * fields may differ. A missing record only equals another missing one.
 */
export const equalizeFields =
  <Name extends PropertyKey, Value extends { [Key in Name]?: unknown }>(
    fields: readonly (Name | ((value: Value) => unknown))[],
  ) =>
  (a?: Value | null, b?: Value | null): boolean => {
    if (!a || !b) return !a && !b;
    return fields.every((field) =>
      typeof field === 'function' ? Object.is(field(a), field(b)) : Object.is(a[field], b[field]),
    );
  };

/** Whether two lists hold the same items in the same order. */
export const equalizeArrays = (a: readonly unknown[], b: readonly unknown[]): boolean =>
  a.length === b.length && a.every((item, index) => Object.is(item, b[index]));
