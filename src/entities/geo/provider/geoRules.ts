import type { ClientInfo } from '@entities/client';

/** Whether the customer still has to choose a city. */
export type GeoVerificationState = 'unknown' | 'need' | 'noneed';

export type GeoFacts = {
  /** Both the customer and the network address' city have been asked for, with or without success. */
  isAsked: boolean;
  client?: Pick<ClientInfo, 'id' | 'geoCityId'>;
  networkCityId?: string;
};

/** A customer without a city is given that of the network address. */
export const getDefaultCityId = ({ isAsked, client, networkCityId }: GeoFacts): string | undefined =>
  isAsked && client && !client.geoCityId ? networkCityId : undefined;

/** Whether there is anything left to wait for. `hasTried`: the server has taken that city, or has not. */
export const isGeoReady = (facts: GeoFacts, hasTried: boolean): boolean =>
  facts.isAsked && (hasTried || !getDefaultCityId(facts));

/** Nothing without a customer: then the last state holds. */
export function getGeoVerification(facts: GeoFacts): GeoVerificationState | undefined {
  const { isAsked, client, networkCityId } = facts;
  if (!isAsked || !client) return undefined;
  return client.geoCityId || networkCityId ? 'noneed' : 'need';
}
