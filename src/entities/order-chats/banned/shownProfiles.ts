// The specialists of whom the customer knows that they are blocked: they are warned once, also over restarts.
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

/** Kept in the cache, where everybody shares it: so two screens never warn of the same specialist. */
export const shownProfiles = queryOptions({ queryKey: [key], queryFn: readIds, staleTime: 'static' });

/** Changes the list at once, if it has been read before. Resolves when it is stored. */
export async function changeShownProfiles(
  cache: QueryClient,
  change: (ids: string[]) => string[],
): Promise<void> {
  const { queryKey } = shownProfiles;
  // A change that comes too early must not replace what is stored.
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
