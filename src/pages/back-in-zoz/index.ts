export { createBackInZozStack } from './createBackInZozStack';
