import { type Atom, atom, type PrimitiveAtom, useAtom, useAtomValue, useStore } from 'jotai';
import { createContext, useCallback, useContext, useMemo, useSyncExternalStore } from 'react';
import type { OrderDataContextValue } from './orderData';

/** This value is created once per screen and never changes. Only the atoms in it do. */
export const OrderDataContext = createContext<OrderDataContextValue | null>(null);

export function useOrderDataContext(): OrderDataContextValue;
export function useOrderDataContext<Part>(select: (data: OrderDataContextValue) => Part): Part;
export function useOrderDataContext(select: (data: OrderDataContextValue) => unknown = (data) => data) {
  const data = useContext(OrderDataContext);
  if (!data) throw new Error('Empty OrderDataContext');
  return select(data);
}

type Pick<Picked> = (data: OrderDataContextValue) => Picked;

/** One of the store's atoms, with its setter. */
export const useContextAtom = <Value>(pick: Pick<PrimitiveAtom<Value>>) => useAtom(useOrderDataContext(pick));

export const useContextAtomValue = <Value>(pick: Pick<Atom<Value>>): Awaited<Value> =>
  useAtomValue(useOrderDataContext(pick));

/**
 * For rows of long lists, which switch to another atom whenever they are reused. With jotai's own hook, each row
 * would render three times.
 */
function useEntryValue<Value>(source: Atom<Value>): Value {
  const store = useStore();
  const subscribe = useCallback((listener: () => void) => store.sub(source, listener), [store, source]);
  return useSyncExternalStore(subscribe, () => store.get(source));
}

/**
 * What the store knows about one specialist or chat. `dependencies` must change when the entry may have been
 * created, because maps don't report that.
 */
export function useContextMapAtomValue<Value>(
  pick: Pick<ReadonlyMap<string, Atom<Value>>>,
  key: string,
  dependencies: readonly unknown[] = [],
): Value {
  const entry = useEntry(pick, key, dependencies);
  if (!entry) throw new Error(`no atom with key ${key}`);
  return useEntryValue(entry);
}

const nothing = atom(undefined);

export const useContextMapAtomValueNullable = <Value>(
  pick: Pick<ReadonlyMap<string, Atom<Value>>>,
  key: string | null | undefined,
  dependencies: readonly unknown[] = [],
): Value | undefined => useEntryValue<Value | undefined>(useEntry(pick, key, dependencies) ?? nothing);

function useEntry<Value>(
  pick: Pick<ReadonlyMap<string, Atom<Value>>>,
  key: string | null | undefined,
  dependencies: readonly unknown[],
): Atom<Value> | undefined {
  const entries = useOrderDataContext(pick);
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller decides when to look again
  return useMemo(() => (key ? entries.get(key) : undefined), [entries, key, ...dependencies]);
}
