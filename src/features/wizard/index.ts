export { createWizardStack } from './createWizardStack';
export type { WizardPlayerRouteParams } from './WizardScreen';
export {
  type AbandonedUserWizardSessionsQuery,
  useAbandonedUserWizardSessionsQuery,
} from './api/AbandonedUserWizardSessions.generated';
export { useCloseSummaryScreenQuery } from './api/CloseSummaryScreen.generated';
export { useWizardRunMutation } from './api/WizardRun.generated';
export {
  useWizardListingFiltersQuery,
  type WizardListingFiltersQuery,
  type WizardListingFiltersQueryVariables,
} from './api/WizardListingFilters.generated';
export { useWizardListingFiltersSessionIdQuery } from './api/WizardListingFiltersSessionId.generated';
export {
  listingWizardFiltersInvalid,
  selectWizardListingFiltersByFilterType,
  selectWizardListingFiltersHasAnswers,
  selectWizardListingFiltersInfo,
  selectWizardListingFiltersTypes,
  subContentsInvalid,
  type WizardListingFiltersBlock,
  type WizardListingFiltersBlockType,
  type WizardListingFiltersContent,
  type WizardListingFiltersInfo,
} from './listing-filters/selectFilters';
export {
  wizardFiltersListWithAnswersMock,
  wizardFiltersListWithoutAnswersMock,
} from './listing-filters/samples';
export { useSetSessionHideForMobileAppBlocksMutation } from './hideSession';
export { useWizardDatasourceQuery } from './api/WizardDatasource.generated';
export { saveClosedSessions } from './player/PlayerSession';
export { VariantIcons } from './VariantIcons';
export { sliceRegionFromFullAddress } from './sliceRegionFromFullAddress';
export {
  bindAnswers,
  answerFromVariant,
  type AnswerChoice,
  type Answer,
  type QuestionAnswers,
} from './model/answers';
export { collectAnalytics, mapErrorsToAnalytics } from './model/analytics';
export {
  ERRORS_CHECK_TYPES,
  ERROR_TEXTS,
  WIZARD_NOT_INITIALIZED_ERROR,
  NODE_NOT_FOUND_ERROR,
  BACK_IS_NOT_ALLOWED,
  METHOD_NOT_VALID,
  CURRENT_NODE_NOT_FOUND,
  INPUT_NODE_ID_NOT_EXISTS_IN_HISTORY,
  UNKNOWN_QUESTION_TYPE,
  INVALID_SOURCE_TIME_RANGE,
  ENTRYPOINT_SHOULD_HAVE_ARROW,
  NO_WIZARD_IN_SESSION,
  NO_WIZARD_RESPONSE_AFTER_RUN,
  CUSTOM_METHOD_NOT_FOUND,
  UNKNOWN_DOMAIN_FOR_HOOK,
  UNKNOWN_HOOK,
  WIZARD_NOT_FOUND,
  WIZARD_NOT_FOUND_BY_SEMANTICS,
  NO_PARAMETERS_TO_START_SESSION,
  SEMANTICS_NOT_INITIALIZED,
  SESSION_SHOULD_HAVE_INPUT_PARAMETERS,
  SESSION_NOT_FOUND,
  GENERIC_WIZARD_NOT_FOUND,
  SERVICE_CHOOSE_WIZARD_NOT_FOUND,
  SEARCH_BY_DUPLICATES_WIZARD_NOT_FOUND,
  SESSION_SHOULD_HAVE_SITE_ID_FOR_UK_DOMAIN,
  ERROR_CODE_GEO_RADIUS_TOO_LARGE,
  ERROR_CODE_PHONE_VERIFY_CODE,
  ERROR_CODE_PHONE_EMPTY,
  ERROR_CODE_YANDEX_GEO_CODE_FAIL,
  ERROR_CODE_FAIL_FIND_GEOPLACES,
  ERROR_CODE_FAIL_FIND_MMETROS,
  LEVEL_ERROR,
  ORDER_PUBLISH_ERROR_TYPES,
} from './model/errors';
export { normalizeValues, copyNearestCheckedDaySlots } from './model/schedule';
export {
  ORDER_FIELDS,
  FILE_TYPE_ENUMS,
  OPRICE_PSERVICE_TYPES,
  TYPE_OF_PLACE_SERVICE,
  DAYS_OF_WEEK,
  SLOT_DELIMITER,
  HOURS_IN_DAY,
  DEFAULT_SLOT_MIN,
  DEFAULT_SLOT_MAX,
  DEFAULT_SLOT_INTERVAL,
  SUMMARY_BLOCK_TYPES,
  SUMMARY_BLOCK_ANSWER_TYPE,
  QuestionMicroProfileActionType,
} from './model/tables';
export {
  UNITS,
  WIZARD_UNITS,
  WIZARD_UNITS_ENUMS,
  UNITS_RAW_FORMAT,
  plural,
  getPluralUnit,
  getUnitFirstLabel,
  getUnitForLabel,
  getUnitLongLabel,
} from './model/units';
export { validateCommon, validateRequired, validateRegexp, validateAnswers } from './model/validation';
export {
  NODE_METHODS,
  EVENTS,
  SLIDE_TAGS,
  SLIDE_LAYOUTS,
  DOMAINS,
  DATASOURCES,
  TOLM_DATASOURCES,
  MOVING_TYPES,
  RESPONSE_TYPES,
  WIZARDS,
  WIZARD_ANALYTICS,
  HOOKS,
  AVAILABLE_HOOK_NAMES,
  BLOCK_TYPES,
  QUESTION_ROLES,
  ORDER_CANCEL_ACTIONS,
  NBSP,
} from './model/vocabulary';
