// Make the hooks that read atoms from a context. The context is read with the hook that is passed in.
import { type Atom, atom, type PrimitiveAtom, useSetAtom, useStore } from 'jotai';
import { useCallback, useMemo, useSyncExternalStore } from 'react';

type ReadContext<Data> = <Picked>(pick: (data: Data) => Picked) => Picked;
type PickMap<Data, Value> = (data: Data) => ReadonlyMap<string, Atom<Value>>;

/**
 * Unlike jotai's own hook, this doesn't render its component a second time after the first, nor a third time when a
 * row of a long list is reused and switches to another atom.
 */
function useValue<Value>(source: Atom<Value>): Value {
  const store = useStore();
  const subscribe = useCallback((listener: () => void) => store.sub(source, listener), [store, source]);
  return useSyncExternalStore(subscribe, () => store.get(source));
}

export const createUseContextAtomValue = <Data>(useData: ReadContext<Data>) =>
  function useContextAtomValue<Value>(pick: (data: Data) => Atom<Value>): Value {
    return useValue(useData(pick));
  };

/** One of the store's atoms, with its setter. */
export const createUseContextAtom = <Data>(useData: ReadContext<Data>) =>
  function useContextAtom<Value>(pick: (data: Data) => PrimitiveAtom<Value>) {
    const source = useData(pick);
    return [useValue(source), useSetAtom(source)] as const;
  };

function useEntry<Value>(
  entries: ReadonlyMap<string, Atom<Value>>,
  key: string | null | undefined,
  dependencies: readonly unknown[],
): Atom<Value> | undefined {
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller decides when to look again
  return useMemo(() => (key ? entries.get(key) : undefined), [entries, key, ...dependencies]);
}

/**
 * What the store knows about one specialist or chat. `dependencies` must change when the entry may have been
 * created, because maps don't report that.
 */
export const createUseContextMapAtomValue = <Data>(useData: ReadContext<Data>) =>
  function useContextMapAtomValue<Value>(
    pick: PickMap<Data, Value>,
    key: string,
    dependencies: readonly unknown[] = [],
  ): Value {
    const entry = useEntry(useData(pick), key, dependencies);
    if (!entry) throw new Error(`no atom with key ${key}`);
    return useValue(entry);
  };

const nothing = atom(undefined);

export const createUseContextMapAtomValueNullable = <Data>(useData: ReadContext<Data>) =>
  function useContextMapAtomValueNullable<Value>(
    pick: PickMap<Data, Value>,
    key: string | null | undefined,
    dependencies: readonly unknown[] = [],
  ): Value | undefined {
    return useValue<Value | undefined>(useEntry(useData(pick), key, dependencies) ?? nothing);
  };
