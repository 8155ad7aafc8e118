import { type DependencyList, type RefObject, useLayoutEffect } from 'react';

/** Adds fields to the record in a ref, such as functions for whoever holds it. The ref then has a new record. */
export function useMutateRef<Value extends object>(
  ref: RefObject<Value | null> | undefined,
  values: Partial<Value>,
  dependencies?: DependencyList,
): void {
  useLayoutEffect(() => {
    if (ref) ref.current = { ...ref.current, ...values } as Value;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller decides when the values have changed
  }, dependencies);
}
