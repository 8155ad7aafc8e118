// Log entries and events say who the customer is, and where. The core knows neither customers nor places, so the app
// hands in the queries for them. Until then these fields are missing.
import type { QueryClient } from '@tanstack/react-query';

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
export const fetchOnce = async <Fact>(
  cache: QueryClient,
  query: Query<Fact> | undefined,
): Promise<Fact | undefined> =>
  query &&
  query.select(
    await cache.fetchQuery({
      queryKey: query.queryKey,
      queryFn: () => query.queryFn(),
      staleTime: Infinity,
    }),
  );
