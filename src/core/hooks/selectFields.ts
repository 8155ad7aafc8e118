import { useState } from 'react';
import { equalizeFields } from './equality';

/** Returns a function that copies these fields of a record. */
export const selectFields =
  <Field extends PropertyKey>(fields: readonly Field[]) =>
  <Value extends { [Name in Field]?: unknown }>(record: Value): Pick<Value, Field> =>
    Object.fromEntries(fields.map((field) => [field, record[field]])) as Pick<Value, Field>;

function makeFieldsSelection<Value extends object, Field extends keyof Value>() {
  let selected: Pick<Value, Field> | undefined;
  return (record: Value, fields: readonly Field[]) => {
    if (!selected || !equalizeFields(fields)(selected, record)) selected = selectFields(fields)(record);
    return selected;
  };
}

/** Picks these fields from `record`. Returns the same object until one of the values changes. */
export function useSelectFields<Value extends object, Field extends keyof Value>(
  record: Value,
  fields: readonly Field[],
): Pick<Value, Field> {
  const [selection] = useState(() => makeFieldsSelection<Value, Field>());
  return selection(record, fields);
}
