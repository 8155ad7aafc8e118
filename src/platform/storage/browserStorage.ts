import type { Storage } from './types';

type Area = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem' | 'key' | 'length'>;

/** Used in browsers that block storage, and in Node, which has none. Everything is lost when the page closes. */
const inMemory = (texts = new Map<string, string>()): Area => ({
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, value) => void texts.set(key, value),
  removeItem: (key) => void texts.delete(key),
  key: (index) => [...texts.keys()][index] ?? null,
  get length() {
    return texts.size;
  },
});
const fallback = { localStorage: inMemory(), sessionStorage: inMemory() };

function open(kind: keyof typeof fallback): Area {
  try {
    return globalThis[kind] ?? fallback[kind];
  } catch {
    return fallback[kind];
  }
}

export function browserStorage(kind: keyof typeof fallback, name: string): Storage {
  const prefix = `${name}/`;
  const area = () => open(kind);
  const keys = async () =>
    Array.from({ length: area().length }, (_, index) => area().key(index)!)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  return {
    get: async (key) => area().getItem(prefix + key),
    set: async (key, value) => area().setItem(prefix + key, value),
    remove: async (key) => area().removeItem(prefix + key),
    keys,
    clear: async () => (await keys()).forEach((key) => area().removeItem(prefix + key)),
  };
}
