// Log entries and events tell whom they come from and where that is. Core knows neither customers nor places, so the
// app hands in the queries that do; until then these fields are absent.
import type { QueryClient } from '@tanstack/react-query';

type Query<Fact> = {
  queryKey: readonly unknown[];
  queryFn(): Promise<unknown>;
  /** Reads the cached answer, which stays as it came. A method, so that it may ask for its own kind of answer. */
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

/** Once, at the app's start. */
export function setAccountQueries(given: AccountQueries | undefined): void {
  queries = given;
}

export const getAccountQueries = (): AccountQueries | undefined => queries;

/** Sends no request. */
export function readCached<Fact>(cache: QueryClient, query: Query<Fact> | undefined): Fact | undefined {
  const answer = query && cache.getQueryData(query.queryKey);
  return answer === undefined ? undefined : query?.select(answer);
}

/** A cached answer will do however old it is, so at most one request a run goes out. */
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
