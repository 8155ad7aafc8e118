// Log entries and events say who the customer is, and where. The core knows neither customers nor places, so the app
// hands in the queries for them. Until then these fields are missing.
import type { QueryClient } from '@tanstack/react-query';
import { isOnline } from '@platform/network';

type Query<Fact> = {
  queryKey: readonly unknown[];
  queryFn(): Promise<unknown>;
  /**
   * Reads the cached answer without changing it. It is a method, so that each query can declare its own type of answer.
   */
  select(answer: unknown): Fact | undefined;
};

export type AccountQueries = {
  account: Query<{
    /** The type name of whoever is signed in. */
    type?: string;
    client?: { id: string; geoCityId?: string | null; avatar?: string };
  }>;
  /** The place of the device's network address. */
  ipPlace: Query<{ geoIp: { country?: string | null }; geoCity?: { id: string; uId: string } }>;
  city(id: string): Query<{ uId: string }>;
};

let queries: AccountQueries | undefined;

/** Call it once, at the app's start. */
export function setAccountQueries(given: AccountQueries | undefined): void {
  queries = given;
}

export const getAccountQueries = (): AccountQueries | undefined => queries;

/** Sends no request. */
export function readCached<Fact>(cache: QueryClient, query: Query<Fact> | undefined): Fact | undefined {
  const answer = query && cache.getQueryData(query.queryKey);
  return answer === undefined ? undefined : query?.select(answer);
}

/** Accepts a cached answer of any age, so that each query goes out at most once in a run of the app. */
export async function fetchOnce<Fact>(
  cache: QueryClient,
  query: Query<Fact> | undefined,
): Promise<Fact | undefined> {
  if (!query) return undefined;
  const { queryKey } = query;
  // A query that fails without a network tells the customer so, who has asked for nothing here.
  if (cache.getQueryData(queryKey) === undefined && !(await isOnline())) throw new Error('No network');
  const queryFn = () => query.queryFn();
  return query.select(await cache.fetchQuery({ queryKey, queryFn, staleTime: Infinity }));
}
