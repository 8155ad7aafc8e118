// Specialists that the customer has complained about are never shown again on this device, whoever is signed in.
import { keyValue } from '@platform/storage';

const COMPLAIN_LIST_ASYNC_STORAGE_KEY = 'velto-x-profile-entity/complain-list';

type Listener = () => unknown;
const listeners = new Set<Listener>();

export const addComplainAboutProfileListener = (listener: Listener): void => void listeners.add(listener);
export const removeComplainAboutProfileListener = (listener: Listener): void =>
  void listeners.delete(listener);

export function onComplainAboutProfile(): void {
  for (const listener of listeners) listener();
}

/** A broken record counts as none: the next complaint then mends it. */
export async function getProfileIdsWithComplain(): Promise<string[]> {
  const stored = await keyValue.get(COMPLAIN_LIST_ASYNC_STORAGE_KEY);
  try {
    const ids: unknown = JSON.parse(stored ?? '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

async function setProfileIdsWithComplain(ids: string[]): Promise<void> {
  await keyValue.set(COMPLAIN_LIST_ASYNC_STORAGE_KEY, JSON.stringify(ids));
  onComplainAboutProfile();
}

/** Complaints follow each other, so that none is written over. */
let lastAdd: Promise<void> = Promise.resolve();

/** Resolves once the complaint is kept and open lists know of it. */
export function addProfileIdWithComplain(profileId: string): Promise<void> {
  const add = async () => {
    const ids = await getProfileIdsWithComplain();
    await setProfileIdsWithComplain(ids.includes(profileId) ? ids : [...ids, profileId]);
  };
  lastAdd = lastAdd.then(add, add);
  return lastAdd;
}

export const filterProfilesWithComplain = <Item>(
  list: readonly Item[],
  ids: readonly string[],
  getProfileId: (item: Item) => string,
): Item[] => list.filter((item) => !ids.includes(getProfileId(item)));
