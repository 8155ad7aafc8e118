export { createSupportStack } from './createSupportStack';
