export { createSummaryStack } from './createSummaryStack';
