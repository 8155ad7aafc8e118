// A response may be older than changes made while it was loading: an edited message would change back, and a deleted
// one would return. So the same changes are applied to the response once it arrives.
import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';

type Change<Data> = (data: Data) => Data;

/** Changes since the latest response was requested. */
const revisionsOf = new WeakMap<Query, ((data: never) => unknown)[]>();

const findQuery = (client: QueryClient, queryKey: QueryKey) =>
  client.getQueryCache().find({ queryKey, exact: true });

/** Returns a list that keeps growing until the response has arrived. */
export function collectRevisions<Data>(client: QueryClient, queryKey: QueryKey): Change<Data>[] {
  const revisions: Change<Data>[] = [];
  const query = findQuery(client, queryKey);
  if (query) revisionsOf.set(query, revisions);
  return revisions;
}

export function addRevision<Data>(client: QueryClient, queryKey: QueryKey, change: Change<Data>): void {
  const query = findQuery(client, queryKey);
  if (query?.state.fetchStatus === 'fetching') revisionsOf.get(query)?.push(change);
}
