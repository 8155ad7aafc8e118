export {
  Description,
  ForbiddenServiceInfo,
  getDataForGivenErrorCode,
  TOLM_ENTITY_TEST_IDS,
} from './ForbiddenServiceInfo';
export { KNOWN_PROJECTS, VR } from './projects';
export {
  createTolmVariablesForFullSuggests,
  createTolmVariablesForService,
  MAX_HITS_COUNT,
  tolmSelector,
  type TolmTag,
} from './tolm';
export { useCheckForbiddenServices } from './useCheckForbiddenServices';
export { useFetchTolmData, useGetSuggestByTerm } from './useFetchTolmData';
export { useSuggestionsTags } from './useSuggestionsTags';
export type { SuggestionRow } from './widget/suggestions';
export { TolmWidget } from './widget/TolmWidget';
export type { Draft } from './widget/useDrafts';
