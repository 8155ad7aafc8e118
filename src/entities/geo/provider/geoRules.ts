import type { ClientInfo } from '@entities/client';

/** Whether the customer still has to choose a city. */
export type GeoVerificationState = 'unknown' | 'need' | 'noneed';

export type GeoFacts = {
  /** The requests for the customer and for the city of the IP address have finished, successfully or not. */
  isAsked: boolean;
  client?: Pick<ClientInfo, 'id' | 'geoCityId'>;
  networkCityId?: string;
};

/** Customers without a city get that of their IP address. */
export const getDefaultCityId = ({ isAsked, client, networkCityId }: GeoFacts): string | undefined =>
  isAsked && client && !client.geoCityId ? networkCityId : undefined;

/** `hasTried` means that we asked the server to save that city, successfully or not. */
export const isGeoReady = (facts: GeoFacts, hasTried: boolean): boolean =>
  facts.isAsked && (hasTried || !getDefaultCityId(facts));

/** Returns undefined if there is no customer. The previous state then stays. */
export function getGeoVerification(facts: GeoFacts): GeoVerificationState | undefined {
  const { isAsked, client, networkCityId } = facts;
  if (!isAsked || !client) return undefined;
  return client.geoCityId || networkCityId ? 'noneed' : 'need';
}
