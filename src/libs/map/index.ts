export { type CameraEvent, Marker, type Point } from '@platform/map';
export { Pin, PIN_POINT } from './Pin';
export { type AddressSearch, suggestWithCoords } from './suggestWithCoords';
export { YandexMap, type YandexMapHandle } from './YandexMap';
export { YandexStaticMap } from './YandexStaticMap';
