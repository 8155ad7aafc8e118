// Contexts that nothing works without.
import { type Context, createContext, useContext } from 'react';

/** `name` is shown in React's developer tools. */
export function createRequired<Value>(name: string): Context<Value | undefined> {
  const context = createContext<Value | undefined>(undefined);
  context.displayName = name;
  return context;
}

/** `missing` is the error message when there is no provider, or when it has no value. */
export function useRequired<Value>(context: Context<Value>, missing: string): NonNullable<Value> {
  const value = useContext(context);
  if (!value) throw new Error(missing);
  return value;
}
