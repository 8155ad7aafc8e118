export { type GetGeoByIdQuery, type GetGeoIpInfoQuery, useGetGeoByIdQuery } from './api/Cities.generated';
export { createGeoPages, type GeoSelectorRouteParams } from './city-selector/createGeoPages';
export { type GeoCityInfo, selectGeoById, selectGeoIpInfoQuery } from './geo';
export type { ProfileGeoValue } from './places/GeoPlaceIcon';
export { GeoPlaceList } from './places/GeoPlaceList';
export { GeoPlaceShortList } from './places/GeoPlaceShortList';
export { GeoPlaceTabs } from './places/GeoPlaceTabs';
export { GeoProvider, useUserGeo } from './provider/GeoProvider';
export { useGeoByIp } from './useGeoByIp';
