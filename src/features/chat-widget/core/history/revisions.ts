// A page may be older than changes made while it was loading: an edited message would change back, and a deleted
// one would return. So the same changes are applied to the page once it arrives.
import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';
import type { HistoryChange } from './pages';

/** Changes since the latest page was requested. */
const revisionsOf = new WeakMap<Query, HistoryChange[]>();

const findQuery = (client: QueryClient, queryKey: QueryKey) =>
  client.getQueryCache().find({ queryKey, exact: true });

/** Returns a list that keeps growing until the page has arrived. */
export function collectRevisions(client: QueryClient, queryKey: QueryKey): HistoryChange[] {
  const revisions: HistoryChange[] = [];
  const query = findQuery(client, queryKey);
  if (query) revisionsOf.set(query, revisions);
  return revisions;
}

export function addRevision(client: QueryClient, queryKey: QueryKey, change: HistoryChange): void {
  const query = findQuery(client, queryKey);
  if (query?.state.fetchStatus === 'fetching') revisionsOf.get(query)?.push(change);
}
