// The blocked specialists that the customer has already been warned about. They are only warned once, even after a
// restart.
import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';

const key = 'SHOWN_BANNED_PROFILE_IDS';

async function readIds(): Promise<string[]> {
  const stored = await attempt(
    async (): Promise<unknown> => JSON.parse((await keyValue.get(key)) || '[]'),
    { tags: ['@storage'], event: { action: 'loadShownBannedProfiles' } },
    'Failed to load shown banned profiles',
  );
  return Array.isArray(stored) ? stored : [];
}

/** Kept in the shared cache, so that two screens never warn about the same specialist. */
export const shownProfiles = queryOptions({ queryKey: [key], queryFn: readIds, staleTime: 'static' });

/** Changes the list immediately if it has been read before. Resolves when the change is stored. */
export async function changeShownProfiles(
  cache: QueryClient,
  change: (ids: string[]) => string[],
): Promise<void> {
  const { queryKey } = shownProfiles;
  // An early change must not overwrite the stored list.
  if (!cache.getQueryData(queryKey)) await cache.fetchQuery(shownProfiles);
  const ids = cache.getQueryData(queryKey) ?? [];
  const changed = change(ids);
  if (changed.length === ids.length) return;
  cache.setQueryData(queryKey, changed);
  await attempt(
    () => keyValue.set(key, JSON.stringify(changed)),
    { tags: ['@storage'], event: { action: 'saveShownBannedProfiles' } },
    'Failed to save shown banned profiles',
  );
}
