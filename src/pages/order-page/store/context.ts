import { type Atom, atom, type PrimitiveAtom, useSetAtom, useStore } from 'jotai';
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

/**
 * Unlike jotai's own hook, this doesn't render its component a second time after the first, nor a third time when a
 * row of a long list is reused and switches to another atom.
 */
function useValue<Value>(source: Atom<Value>): Value {
  const store = useStore();
  const subscribe = useCallback((listener: () => void) => store.sub(source, listener), [store, source]);
  return useSyncExternalStore(subscribe, () => store.get(source));
}

export const useContextAtomValue = <Value>(pick: Pick<Atom<Value>>): Value =>
  useValue(useOrderDataContext(pick));

/** One of the store's atoms, with its setter. */
export function useContextAtom<Value>(pick: Pick<PrimitiveAtom<Value>>) {
  const source = useOrderDataContext(pick);
  return [useValue(source), useSetAtom(source)] as const;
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
  return useValue(entry);
}

const nothing = atom(undefined);

export const useContextMapAtomValueNullable = <Value>(
  pick: Pick<ReadonlyMap<string, Atom<Value>>>,
  key: string | null | undefined,
  dependencies: readonly unknown[] = [],
): Value | undefined => useValue<Value | undefined>(useEntry(pick, key, dependencies) ?? nothing);

function useEntry<Value>(
  pick: Pick<ReadonlyMap<string, Atom<Value>>>,
  key: string | null | undefined,
  dependencies: readonly unknown[],
): Atom<Value> | undefined {
  const entries = useOrderDataContext(pick);
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller decides when to look again
  return useMemo(() => (key ? entries.get(key) : undefined), [entries, key, ...dependencies]);
}
