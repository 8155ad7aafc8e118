import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';

type Settable<Value> = Value | ((current: Value) => Value);
type Options<Value> = {
  /** If set, the caller manages the state. */
  value?: Value;
  defaultValue: Value;
  onChange?: (value: Value) => void;
  shouldUpdate?: (current: Value, next: Value) => boolean;
};

const isFunction = (value: unknown): value is (...args: unknown[]) => unknown => typeof value === 'function';

export const runIfFn = <Result, Args extends unknown[]>(
  value: Result | ((...args: Args) => Result),
  ...args: Args
): Result => (isFunction(value) ? value(...args) : value) as Result;

const differ = (current: unknown, next: unknown) => current !== next;

/** Like `useState`, but the caller can manage the state instead, and is notified of every change. */
export function useControllableState<Value>({
  value,
  defaultValue,
  onChange,
  shouldUpdate = differ,
}: Options<Value>): [Value, (next: Settable<Value>) => void] {
  const [own, setOwn] = useState(defaultValue);
  const current = value === undefined ? own : value;
  const set = usePersistCallback((settable: Settable<Value>) => {
    const next = runIfFn(settable, current);
    if (!shouldUpdate(current, next)) return;
    if (value === undefined) setOwn(() => next);
    onChange?.(next);
  });
  return [current, set];
}
