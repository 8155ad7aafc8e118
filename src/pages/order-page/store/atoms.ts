// Helpers to read and write the order's store. It consists of many small atoms, so that a change only renders the
// components that show it.
import { type Atom, atom, type createStore, type Getter, type PrimitiveAtom } from 'jotai';

export type Store = ReturnType<typeof createStore>;
/**
 * Atoms keyed by the ID of a specialist or chat. Adding an entry doesn't notify anybody, so create the entry before
 * you add its ID to a list.
 */
export type AtomMap<Value> = Map<string, PrimitiveAtom<Value>>;
type ReadonlyAtomMap<Value> = ReadonlyMap<string, Atom<Value>>;
export type Equalize<Value> = (a: Value, b: Value) => boolean;

/** A derived atom that keeps its previous value (the same object) as long as the new one is equal. */
export function atomWithEqualizer<Value>(
  read: (get: Getter) => Value,
  store: Store,
  equalize: Equalize<Value>,
): Atom<Value> {
  let last = store.get(atom(read));
  return atom((get) => {
    const next = read(get);
    if (!equalize(last, next)) last = next;
    return last;
  });
}

/** Reads map entries in a derived atom, which then depends on them. */
export const createMapGetter =
  (get: Getter) =>
  <Value>(map: ReadonlyAtomMap<Value>, key: string): Value => {
    const entry = map.get(key);
    if (!entry) throw new Error(`no atom for key ${key}`);
    return get(entry);
  };

export function getMapAtom<Value>(store: Store, map: ReadonlyAtomMap<Value>, key: string): Value {
  const entry = map.get(key);
  if (!entry) throw new Error(`no map with key ${key} map keys are ${JSON.stringify([...map.keys()])}`);
  return store.get(entry);
}

export function getMapAtomNullable<Value>(
  store: Store,
  map: ReadonlyAtomMap<Value>,
  key: string | null | undefined,
): Value | undefined {
  const entry = key ? map.get(key) : undefined;
  return entry && store.get(entry);
}

/** Keeps the first value. */
export function addMapAtomIfNotExist<Value>({
  map,
  key,
  data,
}: {
  map: AtomMap<Value>;
  key: string;
  data: Value;
}): void {
  if (!map.has(key)) map.set(key, atom(data) as PrimitiveAtom<Value>);
}

/** Creates the entry, or updates it if the value has changed. Without `equalize`, the first value is kept. */
export function updateMapAtom<Value>({
  map,
  key,
  data,
  equalize,
  store,
}: {
  map: AtomMap<Value>;
  key: string;
  data: Value;
  equalize?: Equalize<Value>;
  store: Store;
}): void {
  const entry = map.get(key);
  if (!entry) addMapAtomIfNotExist({ map, key, data });
  else if (equalize) updateAtom({ atom: entry, data, equalize, store });
}

export function updateAtom<Value>({
  atom: target,
  data,
  equalize,
  store,
}: {
  atom: PrimitiveAtom<Value>;
  data: Value;
  equalize: Equalize<Value>;
  store: Store;
}): void {
  if (!equalize(data, store.get(target))) store.set(target, data);
}

type ListChange = { store: Store; atom: PrimitiveAtom<readonly string[]>; value: string };

/** Moves an ID to the end of a list, or adds it there. */
export const addUniqueToAtomList = ({ store, atom: list, value }: ListChange): void =>
  store.set(list, (ids) => [...ids.filter((id) => id !== value), value]);

export const removeFromAtomList = ({ store, atom: list, value }: ListChange): void =>
  store.set(list, (ids) => ids.filter((id) => id !== value));
