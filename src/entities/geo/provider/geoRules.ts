import type { ClientInfo } from '@entities/client';

/** Whether the customer still has to choose a city. */
export type GeoVerificationState = 'unknown' | 'need' | 'noneed';

export type GeoFacts = {
  /** The requests for the customer and for the network address' city have ended, with or without success. */
  isAsked: boolean;
  client?: Pick<ClientInfo, 'id' | 'geoCityId'>;
  networkCityId?: string;
};

/** A customer without a city is given that of the network address. */
export const getDefaultCityId = ({ isAsked, client, networkCityId }: GeoFacts): string | undefined =>
  isAsked && client && !client.geoCityId ? networkCityId : undefined;

/** `hasTried`: the server was asked to save that city, with or without success. */
export const isGeoReady = (facts: GeoFacts, hasTried: boolean): boolean =>
  facts.isAsked && (hasTried || !getDefaultCityId(facts));

/** Undefined without a customer: then the last state stays. */
export function getGeoVerification(facts: GeoFacts): GeoVerificationState | undefined {
  const { isAsked, client, networkCityId } = facts;
  if (!isAsked || !client) return undefined;
  return client.geoCityId || networkCityId ? 'noneed' : 'need';
}
