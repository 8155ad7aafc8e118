export { TolmDocument, useInfiniteTolmQuery, useTolmQuery } from './api/Tolm.generated';
export {
  TolmSubmitValidationDocument,
  useInfiniteTolmSubmitValidationQuery,
  useTolmSubmitValidationQuery,
} from './api/TolmSubmitValidation.generated';
export {
  Description,
  ForbiddenServiceInfo,
  getDataForGivenErrorCode,
  mockForbiddenServicesResponseMap,
  SpecializedPartnerLink,
  TEXT_DATA_BY_ERROR_CASE,
  TOLM_ENTITY_TEST_IDS,
} from './ForbiddenServiceInfo';
export {
  AVTO,
  BKJR,
  DMSTF,
  ITFL,
  KNOWN_PROJECTS,
  KRST,
  MSTR,
  RAZNOE,
  SPRT,
  TREDA,
  VET,
  VR,
} from './projects';
export {
  createTolmVariablesForFullSuggests,
  createTolmVariablesForService,
  getTolmDataManager,
  MAX_HITS_COUNT,
  type TolmEntity,
  type TolmKind,
  tolmSelector,
  type TolmSuggest,
  type TolmTag,
} from './tolm';
export { type ForbiddenServiceError, useCheckForbiddenServices } from './useCheckForbiddenServices';
export { type TolmData, useFetchTolmData, useGetSuggestByTerm } from './useFetchTolmData';
export { useSuggestionsTags } from './useSuggestionsTags';
export type { SuggestionRow } from './widget/suggestions';
export { TolmWidget } from './widget/TolmWidget';
export { useAnalytics } from './widget/useAnalytics';
export type { Draft } from './widget/useDrafts';
export { SERVICE_LIST_FOR_PLACEHOLDER, usePlaceholder, useTypeWriting } from './widget/usePlaceholder';
export { useSuggestionsHaveBeenShown } from './widget/useSuggestionsHaveBeenShown';
export { useTitleTransition } from './widget/useTitleTransition';
