export { useSummaryQuery } from '../api/Summary.generated';
export {
  extractFilesFromAnswers,
  findCommonError,
  isNkDomain,
  orderGotUpdates,
  orderOnlyForChosenSpec,
  type PublishOrderError,
  type Summary,
  type SummaryBlock,
  summaryHasAnswers,
  type SummaryValidationError,
} from './summary';
export { useCachedSummaryData } from './useCachedSummaryData';
