export {
  type GetGeoByIdQuery,
  type GetGeoIpInfoQuery,
  GetGeoplaceByIdDocument,
  useGetGeoByIdQuery,
  useGetGeoIpInfoQuery,
  useGetGeoplaceByIdQuery,
  useInfiniteGetGeoplaceByIdQuery,
} from './api/Cities.generated';
export {
  GeoSuggestionsDocument,
  useGeoSuggestionsQuery,
  useInfiniteGeoSuggestionsQuery,
} from './api/GeoSuggestions.generated';
export { createGeoPages, type GeoSelectorRouteParams } from './city-selector/createGeoPages';
export { GeoSelectorBottomSheet } from './city-selector/GeoSelectorBottomSheet';
export { GeoSelectorFullScreen } from './city-selector/GeoSelectorFullScreen';
export {
  type GeoCityInfo,
  selectGeoById,
  selectGeoCity,
  selectGeoIpInfoQuery,
  selectGetGeoplaceByIdQuery,
} from './geo';
export type { ProfileGeoValue } from './places/GeoPlaceIcon';
export { GeoPlaceList } from './places/GeoPlaceList';
export { GeoPlaceShortList } from './places/GeoPlaceShortList';
export { GeoPlaceTabs } from './places/GeoPlaceTabs';
export { GeoProvider, useUserGeo } from './provider/GeoProvider';
export { createGeoSuggestionsSelector, getSuggestionItemKey } from './suggestions';
export { useDebouncedGeoSuggestionsQuery } from './useDebouncedGeoSuggestionsQuery';
export { useGeoByIp } from './useGeoByIp';
