import type {
  GetGeoByIdQuery,
  GetGeoIpInfoQuery,
  GetGeoplaceByIdQuery,
  UserGeoFragment,
} from './api/Cities.generated';

export type GeoCityInfo = {
  id: string;
  /** The country. */
  uId: string;
  name: string;
  /** The city's own web host. */
  hostname: string;
  /** The region. */
  oblname?: string;
  /** The name's form after "в": "Москве". */
  namePrepositional: string;
  callcenterPhone?: string;
  /** Hours from Moscow's time. */
  tmzone?: number;
};

/** A district or a metro station. */
export type GeoplaceInfo = { geoplaceId: number; name: string };

/** The place that the device's network address belongs to. */
export type GeoByIpInfo = {
  geoIp: { country: string | null; region: string | null };
  geoCity?: GeoCityInfo;
  usedDefaultGity: boolean;
};

/** A city, or a place in it, that the customer may choose. */
export type GeoChoice = { geoCityId: string; geoplaceId?: string | number };

/** A city without one of these fields counts as unknown. */
export function selectGeoCity(city: UserGeoFragment | null | undefined): GeoCityInfo | undefined {
  const { _id: id, uId, name, hostname, namePrepositional } = city ?? {};
  if (!city || !id || !uId || !name || !hostname || !namePrepositional) return undefined;
  return {
    id,
    uId,
    name,
    hostname,
    oblname: city.oblname || undefined,
    namePrepositional,
    callcenterPhone: city.callcenterPhone?.phone || undefined,
    tmzone: typeof city.tmzone === 'number' ? city.tmzone : undefined,
  };
}

export const selectGeoById = (answer: GetGeoByIdQuery | undefined): GeoCityInfo | undefined =>
  selectGeoCity(answer?.geoCities?.[0]);

export function selectGeoIpInfoQuery(answer: GetGeoIpInfoQuery | undefined): GeoByIpInfo | undefined {
  const { geoIp, gity, usedDefaultGity } = answer?.geoIpInfo ?? {};
  if (!geoIp || !gity) return undefined;
  return {
    geoIp: { country: geoIp.country, region: geoIp.region },
    geoCity: selectGeoCity(gity),
    usedDefaultGity: usedDefaultGity || false,
  };
}

export function selectGetGeoplaceByIdQuery(
  answer: GetGeoplaceByIdQuery | undefined,
): { geoplace: GeoplaceInfo; geoCity: GeoCityInfo } | undefined {
  const place = answer?.geoplacesByIds?.[0];
  const geoCity = selectGeoCity(place?.geoCity);
  if (!place?._id || !place.name || !geoCity) return undefined;
  return { geoplace: { geoplaceId: Number(place._id), name: place.name }, geoCity };
}
