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
  /** Known as soon as the customer is, while the city itself is still loading. */
  cityId?: string;
  geoplace?: GeoplaceInfo;
  /** That of the device's network address. */
  networkCityId?: string;
  needGeoVerification: GeoVerificationState;
  /** There is nothing left to wait for, even if the location is unknown. */
  isReady: boolean;
  /** Resolves at once. A failure is shown to the customer, not passed to the caller. */
  setUserGeo: (choice: GeoChoice, clientId: string) => Promise<void>;
};

const GeoContext = createContextStore<GeoContextValue>('GeoContext');

/** The reader renders again only when the part that it selects changes. Select a part, never a new record. */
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
          // The server may not know the recorded one any more.
          cityId: place.geoCity?.id ?? (isKnown ? undefined : recordedCityId),
          networkCityId,
        };
      }),
    [change, isReady, verification, isKnown, geoCity, geoplace, recordedCityId, networkCityId],
  );
  return null;
}

/** Every request names the customer's city. */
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
