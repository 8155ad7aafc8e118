// Log entries and events include who and where the customer is. The core knows nothing about customers or places,
// so the app provides the queries. Until then, these fields are missing.
import type { QueryClient } from '@tanstack/react-query';
import { isOnline } from '@platform/network';

type Query<Fact> = {
  queryKey: readonly unknown[];
  queryFn(): Promise<unknown>;
  /**
   * Reads the cached response without changing it. Declared as a method so that each query can have its own
   * response type.
   */
  select(answer: unknown): Fact | undefined;
};

export type AccountQueries = {
  account: Query<{
    /** The GraphQL type of the signed-in user. */
    type?: string;
    client?: { id: string; geoCityId?: string | null; avatar?: string };
  }>;
  /** The location of the device's IP address. */
  ipPlace: Query<{ geoIp: { country?: string | null }; geoCity?: { id: string; uId: string } }>;
  city(id: string): Query<{ uId: string }>;
};

let queries: AccountQueries | undefined;

/** Call it once when the app starts. */
export function setAccountQueries(given: AccountQueries | undefined): void {
  queries = given;
}

export const getAccountQueries = (): AccountQueries | undefined => queries;

/** Sends no request. */
export function readCached<Fact>(cache: QueryClient, query: Query<Fact> | undefined): Fact | undefined {
  const answer = query && cache.getQueryData(query.queryKey);
  return answer === undefined ? undefined : query?.select(answer);
}

/** Accepts a cached response of any age, so that each query is sent at most once per launch. */
export async function fetchOnce<Fact>(
  cache: QueryClient,
  query: Query<Fact> | undefined,
): Promise<Fact | undefined> {
  if (!query) return undefined;
  const { queryKey } = query;
  // A query that fails offline shows the customer a message, but they didn't ask for this one.
  if (cache.getQueryData(queryKey) === undefined && !(await isOnline())) throw new Error('No network');
  const queryFn = () => query.queryFn();
  return query.select(await cache.fetchQuery({ queryKey, queryFn, staleTime: Infinity }));
}
