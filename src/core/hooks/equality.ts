/** Whether two records hold the same values in these fields. Their other fields may differ. */
export const equalizeFields =
  <Field extends PropertyKey>(fields: readonly Field[]) =>
  (a: { [Name in Field]?: unknown }, b: { [Name in Field]?: unknown }): boolean =>
    fields.every((field) => Object.is(a[field], b[field]));

/** Whether two lists hold the same items in the same order. */
export const equalizeArrays = (a: readonly unknown[], b: readonly unknown[]): boolean =>
  a.length === b.length && a.every((item, index) => Object.is(item, b[index]));
