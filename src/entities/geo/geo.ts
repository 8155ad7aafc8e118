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
  /** The hostname of the city's website. */
  hostname: string;
  /** The name of the region. */
  oblname?: string;
  /** The form of the name used after "в": "Москве". */
  namePrepositional: string;
  callcenterPhone?: string;
  /** The difference from Moscow time, in hours. */
  tmzone?: number;
};

/** A district or a metro station. */
export type GeoplaceInfo = { geoplaceId: number; name: string };

/** The location of the device's IP address. */
export type GeoByIpInfo = {
  geoIp: { country: string | null; region: string | null };
  geoCity?: GeoCityInfo;
  usedDefaultGity: boolean;
};

/** A city, or a place in a city, that the customer can choose. */
export type GeoChoice = { geoCityId: string; geoplaceId?: string | number };

/** A city that lacks one of these fields counts as unknown. */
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
