// A page may be older than what happens to its messages while it is on its way: an edited one would change back, and a
// deleted one return. So the page goes through the same changes when it has come.
import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';
import type { HistoryChange } from './pages';

/** Since the latest page was asked for. */
const revisionsOf = new WeakMap<Query, HistoryChange[]>();

const findQuery = (client: QueryClient, queryKey: QueryKey) =>
  client.getQueryCache().find({ queryKey, exact: true });

/** Returns a list that grows until the page has come. */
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
