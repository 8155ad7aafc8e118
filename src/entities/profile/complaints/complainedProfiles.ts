// Specialists the customer has complained about are never shown again on this device, whoever is signed in.
import { takeTurns } from '@core/takeTurns';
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

/** A damaged record counts as empty, and the next complaint replaces it. */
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

/** Complaints are stored one after another, so that none overwrites another. */
const inTurn = takeTurns();

/** Resolves when the complaint is stored and open lists have been updated. */
export const addProfileIdWithComplain = (profileId: string): Promise<void> =>
  inTurn(async () => {
    const ids = await getProfileIdsWithComplain();
    await setProfileIdsWithComplain(ids.includes(profileId) ? ids : [...ids, profileId]);
  });

export const filterProfilesWithComplain = <Item>(
  list: readonly Item[],
  ids: readonly string[],
  getProfileId: (item: Item) => string,
): Item[] => list.filter((item) => !ids.includes(getProfileId(item)));
