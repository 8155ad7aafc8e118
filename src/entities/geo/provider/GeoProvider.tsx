import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { createContextStore } from '@core/contextStore';
import { useHeadersSelector } from '@core/headers';
import { useClient } from '@entities/client';
import type { GeoChoice, GeoCityInfo, GeoplaceInfo } from '../geo';
import { useGeoByIp } from '../useGeoByIp';
import { type GeoFacts, type GeoVerificationState, getGeoVerification, isGeoReady } from './geoRules';
import { useSetDefaultClientGeo } from './useSetDefaultClientGeo';
import { useSetUserGeo } from './useSetUserGeo';
import { useUserGeocityAndGeoplace } from './useUserGeocityAndGeoplace';

export type GeoContextValue = {
  geoCity?: GeoCityInfo;
  /** Available as soon as the customer is known, while the city itself is still loading. */
  cityId?: string;
  geoplace?: GeoplaceInfo;
  /** The city of the device's IP address. */
  networkCityId?: string;
  needGeoVerification: GeoVerificationState;
  /** True when everything has loaded, even if the location is unknown. */
  isReady: boolean;
  /** Resolves immediately. If saving fails, the customer is told, not the caller. */
  setUserGeo: (choice: GeoChoice, clientId: string) => Promise<void>;
};

const GeoContext = createContextStore<GeoContextValue>('GeoContext');

/** The component only renders again when the part it selects changes. Select an existing part, not a new object. */
export const useUserGeo = GeoContext.usePart;

/** Keeps the context up to date with the server. */
function CurrentGeo(): null {
  const change = GeoContext.useChange();
  const client = useClient();
  const network = useGeoByIp();
  const facts: GeoFacts = {
    isAsked: client.isFetched && network.isFetched,
    client: client.data,
    networkCityId: network.data?.geoCity?.id,
  };
  const isReady = isGeoReady(facts, useSetDefaultClientGeo(facts));
  const verification = getGeoVerification(facts);
  const current = useUserGeocityAndGeoplace(client.data);
  const isKnown = Boolean(current);
  const { geoCity, geoplace } = current ?? {};
  const recordedCityId = client.data?.geoCityId ?? undefined;
  const { networkCityId } = facts;

  useLayoutEffect(
    () =>
      change((state) => {
        const place = isKnown ? { geoCity, geoplace } : state;
        return {
          ...state,
          isReady,
          needGeoVerification: verification ?? state.needGeoVerification,
          geoCity: place.geoCity,
          geoplace: place.geoplace,
          // The server may no longer know the saved city.
          cityId: place.geoCity?.id ?? (isKnown ? undefined : recordedCityId),
          networkCityId,
        };
      }),
    [change, isReady, verification, isKnown, geoCity, geoplace, recordedCityId, networkCityId],
  );
  return null;
}

/** Adds the customer's city to every request. */
function LocationHeader(): null {
  const setLocation = useHeadersSelector((headers) => headers.setLocation);
  const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
  useEffect(() => setLocation(cityId), [setLocation, cityId]);
  return null;
}

export function GeoProvider({ children }: { children: ReactNode }) {
  const setUserGeo = useSetUserGeo();
  return (
    <GeoContext.Provider initial={{ needGeoVerification: 'unknown', isReady: false, setUserGeo }}>
      <CurrentGeo />
      <LocationHeader />
      {children}
    </GeoContext.Provider>
  );
}
