// How the order's store is read and written. It is many small atoms, so that a change draws only what shows it.
import { type Atom, atom, type createStore, type Getter, type PrimitiveAtom } from 'jotai';

export type Store = ReturnType<typeof createStore>;
/**
 * Atoms by the ids of specialists or chats. The map itself tells nobody of a new entry, so an entry must be there before
 * its id gets into a list.
 */
export type AtomMap<Value> = Map<string, PrimitiveAtom<Value>>;
type ReadonlyAtomMap<Value> = ReadonlyMap<string, Atom<Value>>;
export type Equalize<Value> = (a: Value, b: Value) => boolean;

/** A derived atom that keeps its last value, the very same one, while the new one equals it. */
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

/** Reads entries of maps for a derived atom, which then depends on them. */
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

/** The first value stays. */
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

/** Makes the entry, or changes one whose value is another. Without `equalize` the first value stays. */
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

/** Puts an id at the end of a list, also if it was in it. */
export const addUniqueToAtomList = ({ store, atom: list, value }: ListChange): void =>
  store.set(list, (ids) => [...ids.filter((id) => id !== value), value]);

export const removeFromAtomList = ({ store, atom: list, value }: ListChange): void =>
  store.set(list, (ids) => ids.filter((id) => id !== value));
