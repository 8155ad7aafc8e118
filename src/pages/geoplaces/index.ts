export { createGeoplacesStack } from './createGeoplacesStack';
