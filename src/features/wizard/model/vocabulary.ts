// Constants shared with the questionnaire's server. The app only uses some of them. The others document what the
// server may send.
import { NBSP } from '@core/russian';

export { NBSP };

export const NODE_METHODS = {
  /** Types of steps: what a request does, and what a slide's button triggers. */
  TYPES: {
    START: 'Start',
    SUBMIT: 'Submit',
    RETURN: 'Return',
    RESTART: 'Restart',
    PRESUBMIT: 'Presubmit',
    RESUME: 'Resume',
    CHANGE_WIZARD: 'ChangeWizard',
    RESEND_SMS: 'Resend',
    CHANGE_PHONE: 'ChangePhone',
    LOGOUT: 'Logout',
    CLOSE_WIZARD: 'CloseWizard',
    AUTH: 'Auth',
    CLOSE_EDIT_SLIDE: 'CloseEditSlide',
    HEADLESS_SUBMIT: 'HeadlessSubmit',
  },
  PLACES: { PREV: 'Prev', NEXT: 'Next', CUSTOM: 'Custom' },
  DEFAULT_LABELS: {
    NEXT: 'Продолжить',
    PREV: 'Назад',
    CHANGE_WIZARD: 'Начать заново',
    CHANGE_PHONE: 'Изменить номер',
    RESEND_SMS: 'Отправить повторное СМС',
    LOGOUT: 'Сменить аккаунт',
    CLOSE_WIZARD: 'Закрыть',
    AUTH_AND_CREATE_ORDER: 'Войти и создать заказ',
    PUBLISH_ORDER: 'Опубликовать заказ',
    CREATE_ORDER: 'Создать заказ',
  },
  NAMES: { RESEND_SMS: 'Отправить повторное СМС', CHANGE_PHONE: 'Изменить номер' },
} as const;

/** Events on the server that a step reports in addition to its result. */
export const EVENTS = {
  ORDER_CREATED: 'OrderCreated',
  ORDER_INFO_NOTIFY: 'OrderInfoNotify',
  CHANGE_GEO_CITY: 'ChangeGeoCity',
  CHANGE_SERVICE: 'ChangeService',
  AUTH_TOKEN_CREATED: 'AuthTokenCreated',
  USER_LOGGED_IN: 'UserLoggedIn',
  USER_LOGGED_OUT: 'UserLoggedOut',
  CLOSE_WIZARD: 'CloseWizard',
  SWITCH_ORDER_TAB: 'SwitchOrderTab',
  CHANGE_PHONE_NUMBER: 'ChangePhoneNumber',
  CHANGE_EMAIL: 'ChangeEmail',
  HIGH_DEMAND: 'HighDemand',
  FEW_SPECS: 'FewSpecs',
  SHOW_SUMMARY_VOVERO: 'ShowSummaryVoverO',
  ORDER_EXISTS: 'OrderExists',
  ORDER_UPDATED: 'OrderUpdated',
  CLIENT_OFFER_REACHED: 'ClientOfferReached',
  SYSTEM_SITES_ANALYTICS_ON_ORDER_CREATED_DATA: 'SystemSitesAnalyticsOnOrderCreatedData',
  CHANGE_SESSION_ON_LISTING_FILTERS: 'ChangeSessionOnListingFilters',
  CLOSE_UK_AND_SHOW_SUMMARY: 'CloseUkAndShowSummary',
  VOVERO_FLAG_REMOVED: 'VoverOFlagRemoved',
} as const;

/** The subject of a slide, for analytics. */
export const SLIDE_TAGS = {
  CHANGE_SUBJECT: 'OrderChangeSubject',
  CHANGE_ORDER_FIELD: 'ChangeOrderField',
  CHANGE_ORDER_FIELD_GEO: 'ChangeOrderFieldGeo',
  EXPRESS_DATE: 'ExpressDate',
  SMS: 'Sms',
  CONTACTS: 'Contacts',
  PHOTO: 'Photo',
  PHOTO_WISHES: 'PhotoWishes',
  PHOTO_CONTENT: 'PhotoContent',
  DATE_PRESET: 'DatePreset',
  DATE_TIME: 'DateTime',
  SCHEDULE: 'Schedule',
  TIME_RANGE: 'TimeRange',
  CALENDAR: 'Calendar',
  SERVICE_CHOOSE: 'ServiceChoose',
  CKATS: 'Ckats',
  YANDEX_AUTH: 'YandexAuth',
  YANDEX_SUGGEST: 'YandexSuggest',
  YANDEX_SUGGEST_DELIVERY: 'YandexSuggestDelivery',
  GEO_SUGGEST: 'GeoSuggest',
  YANDEX_GEO: 'YandexGeo',
  YANDEX_GEO_DELIVERY: 'YandexGeoDelivery',
  ALLOC_CHOOSE_SLIDE: 'AllocChooseSlide',
  PRICE: 'Price',
  WISHES: 'Wishes',
  DYNAMIC_SERVICES: 'DynamicServices',
  AUTH: 'Auth',
  TIME: 'Time',
  ORDER_TITLE: 'OrderTitle',
  LISTING_FILTER: 'ListingFilter',
} as const;

/** Compared case-insensitively. A layout that the app doesn't know is shown as the default one. */
export const SLIDE_LAYOUTS = {
  DEFAULT: 'Default',
  CONTACTS: 'Contacts',
  SMS_CONTACTS: 'SmsContacts',
  SCHEDULE: 'Schedule',
  YANDEX_GEO: 'YandexGeo',
  HIGH_DEMAND: 'HighDemand',
  GEO_TAGS: 'GeoTags',
} as const;

/** The purpose of a session. */
export const DOMAINS = {
  VOVERO: 'VOVERO',
  VOVERO_ORDER_UPDATE: 'VOVERO_ORDER_UPDATE',
  VOVERO_ORDER_UPDATE_SIMPLE: 'VOVERO_ORDER_UPDATE_SIMPLE',
  VOVERO_ORDER_UPDATE_DRAFT: 'VOVERO_ORDER_UPDATE_DRAFT',
  VOVERO_LISTING_FILTERS: 'VOVERO_LISTING_FILTERS',
  UK: 'UK',
  ORDER_UPDATE: 'ORDER_UPDATE',
  ORDER_UPDATE_SIMPLE: 'ORDER_UPDATE_SIMPLE',
  ORDER_CANCEL: 'ORDER_CANCEL',
  ORDER_UPDATE_DRAFT: 'ORDER_UPDATE_DRAFT',
  SEO_LANDING: 'SEO_LANDING',
} as const;

/** The sources of suggestions. */
export const DATASOURCES = {
  YANDEX: 'Yandex',
  TOLM: {
    SUGGEST: 'tolm/suggest',
    TAGS: 'tolm/tags',
  },
  GEO: {
    SUGGEST: 'geo/suggest',
    TAGS: 'geo/tags',
  },
  SERVICE: {
    DESCENDANTS: 'service/descendants',
    TOLM: 'service/tolm',
    ORDER_TITLE: 'service/orderTitle',
    DEDUPLICATES: 'service/duplicates',
    TAGS: 'service/tags',
    UGC: 'service/ugc',
    PREP_SPECIALITIES: 'service/prepSpecialities',
  },
  ORDER: {
    UPDATE_EXCHANGE_MESSAGES_WITH_PREP: 'order/updateExchangeMessagesWithPrep',
    CLIENT_TITLE: 'order/clientTitle',
  },
} as const;

/** The sources handled by the search suggestion service. */
export const TOLM_DATASOURCES = [
  DATASOURCES.TOLM.SUGGEST,
  DATASOURCES.TOLM.TAGS,
  DATASOURCES.SERVICE.TOLM,
  DATASOURCES.ORDER.CLIENT_TITLE,
] as const;

export const MOVING_TYPES = {
  CURRENT: 'current',
  BACK: 'back',
  FORWARD: 'forward',
  REWIND: 'rewind',
  CLOSE_EDIT_SLIDE: 'closeEditSlide',
  SKIP: 'skip',
  HEADLESS_SUBMIT: 'headlessSubmit',
  EDIT_UK_SUMMARY: 'editUkSummaryX',
} as const;

/** The result of a step. */
export const RESPONSE_TYPES = {
  OK: 'Ok',
  FAIL: 'Fail',
  SHOW: 'Show',
  END: 'End',
  START: 'Start',
} as const;

export const WIZARDS = {
  ROLES: {
    SYSTEM: 'system',
    CONTENT: 'content',
    GENERIC_VELTO_X: 'genericVoverO',
    GENERIC_VELTO_X_COMMON: 'genericVoverOCommon',
    GENERIC_VELTO_X_WISHES: 'genericVoverOWishes',
  },
  APPROVAL_STATUS: { NONE: 'None', APPROVED: 'Approved', REJECTED: 'Rejected', NEW: 'New' },
  STATUS: { DRAFT: 'draft', PUBLISH: 'publish', ARCHIVE: 'archive' },
} as const;

export const WIZARD_ANALYTICS = {
  EVENTS: {
    SLIDE_SHOWN: 'wizard_slide_shown',
    SLIDE_SKIP: 'wizard_slide_skip',
    TRY_TO_SKIP_FAILED: 'wizard_try_to_skip_failed',
    YANDEX_SUGGEST_INVALID_RADIUS: 'wizard_yandex_suggest_invalid_radius',
    PHONE_VERIFY_CODE_FAILED: 'wizard_phone_verify_code_failed',
    PHONE_VERIFY_CODE_RESEND: 'wizard_phone_verify_code_resend',
    PHONE_VERIFY_CODE_FAILED_TO_SEND: 'wizard_phone_verify_failed_to_send_code',
    PREV_SLIDE_SHOWN: 'wizard_prev_slide_shown',
    NEXT_SLIDE_SHOWN: 'wizard_next_slide_shown',
    PAGE_WIZARD_SHOWN: 'page_wizard_shown',
    CHANGE_INPUT_SERVICE: 'wizard_change_input_service',
    INPUT_BEGUN: 'wizard_input_begun',
    ANSWER_SET: 'wizard_answer_set',
    ANSWER_UNSET: 'wizard_answer_unset',
    DOUBLE_ORDER_REDIRECT_STARTED: 'double_order_redirect_started',
    PAGE_WIZARD_CHOOSE_PSERVICE_SHOWN: 'page_wizard_choose_pservice_shown',
    PRICE_CONSULTATION_SHOWN: 'price_consultation_shown',
    PRICE_CONSULTATION_RECEIVED: 'price_consultation_receivd',
    SERVER_ERROR: 'wizard_server_error',
    ORDER_CREATED: 'order_created',
    PHONE_VERIFY_CODE_OK: 'wizard_phone_verify_code_ok',
    ORDER_CANCELED: 'order_cancelled',
    HIGH_DEMAND: 'high_demand_alert_shown',
    WIZARD_SESSION_CREATED: 'wizard_session_created',
  },
} as const;

/** Actions the server can perform between two slides. */
export const HOOKS = {
  UPDATE_SEMANTICS: 'updateSemantics',
  AGGREGATIONS: 'aggregations',
  APPLY_AB_TEST_CASE: 'applyABTestCase',
  UPDATE_SERVICE_SEMANTICS: 'updateServiceSemantics',
  DISABLE_CALCULATE_SERVICE_IDS: 'disableCalculateServiceIds',
  UPDATE_INPUT_PARAMS: 'updateInputParams',
  AUTH: 'auth',
  YANDEX_AUTH: 'yandexAuth',
  ORDER_CREATE: 'orderCreate',
  CKAT_PRICE: 'ckatPrice',
  UPDATE_CKATS: 'updateCkats',
  WIZARD_COMPLETE: 'wizardComplete',
  TRY_SEND_ORDER_TO_TEST: 'trySendOrderToTest',
  ENABLE_PRICE_BY_EDIZM: 'enablePriceByEdizm',
  ORDER_UPDATE_SIMPLE: 'orderUpdateSimple',
  UPDATE_NEXT_NODE_ANSWERS_4_ORDER_UPDATE_SIMPLE: 'updateNextNodeAnswersForOrderUpdateSimple',
  UPDATE_ACTIVE_ORDER_DATA_IN_SEMANTICS: 'updateActiveOrderDataInSemantics',
  ORDER_CANCEL: 'orderCancel',
  UPDATE_EXCHANGE_MESSAGES_WITH_PREP: 'updateExchangeMessagesWithPrep',
  CHECK_4_HIGH_DEMAND: 'checkForHighDemand',
  CHECK_IF_PRICE_TOO_LOW: 'checkIfPriceTooLow',
  CHECK_IS_MOSCOW_REGION: 'checkIsMoscowRegion',
  CHECK_IS_FIRST_ORDER_FOR_CLIENT: 'checkIsFirstOrderForClient',
} as const;

export const AVAILABLE_HOOK_NAMES = [
  { name: 'Обновление семантики (нужно правило)', value: HOOKS.UPDATE_SEMANTICS },
  { name: 'Агрегации (кол-во препов)', value: HOOKS.AGGREGATIONS },
  { name: 'Отключение пред расчета услуг', value: HOOKS.DISABLE_CALCULATE_SERVICE_IDS },
  { name: 'Установить вариант АБ теста', value: HOOKS.APPLY_AB_TEST_CASE },
  { name: 'Авторизация на сайте', value: HOOKS.AUTH },
  { name: 'Авторизация в Yandex', value: HOOKS.YANDEX_AUTH },
  { name: 'Создание заказа', value: HOOKS.ORDER_CREATE },
  { name: 'Расчет цкатов (цены)', value: HOOKS.CKAT_PRICE },
  { name: 'Расчет цкатов (ВР)', value: HOOKS.UPDATE_CKATS },
  { name: 'Обновить услугу на визарде (через редирект)', value: HOOKS.UPDATE_SERVICE_SEMANTICS },
  { name: 'Обновление начальных параметров', value: HOOKS.UPDATE_INPUT_PARAMS },
  { name: 'Выход из визарда', value: HOOKS.WIZARD_COMPLETE },
  { name: 'Попытка отправить заказ в тест', value: HOOKS.TRY_SEND_ORDER_TO_TEST },
  { name: 'Проверяем возможность спрашивать стоимость за едизм', value: HOOKS.ENABLE_PRICE_BY_EDIZM },
  {
    name: 'Обновление заказа при фоллбэке редактирования (по отдельным полям)',
    value: HOOKS.ORDER_UPDATE_SIMPLE,
  },
  {
    name: 'Обновление ответов для следующего слайда для фоллбэка редактирования',
    value: HOOKS.UPDATE_NEXT_NODE_ANSWERS_4_ORDER_UPDATE_SIMPLE,
  },
  {
    name: 'Обновить данные по активному заказу в семантике',
    value: HOOKS.UPDATE_ACTIVE_ORDER_DATA_IN_SEMANTICS,
  },
  { name: 'Отмена заказа', value: HOOKS.ORDER_CANCEL },
  {
    name: 'Обновить данные по обмену сообщениями клиента со спецами',
    value: HOOKS.UPDATE_EXCHANGE_MESSAGES_WITH_PREP,
  },
  { name: 'Проверяем ячейку на повышенный спрос', value: HOOKS.CHECK_4_HIGH_DEMAND },
  { name: 'Проверка на слишком низкую цену', value: HOOKS.CHECK_IF_PRICE_TOO_LOW },
  { name: 'Проверяем является ли адрес подмосковьем', value: HOOKS.CHECK_IS_MOSCOW_REGION },
  {
    name: 'Проверяем является ли заказ первым для пользователя',
    value: HOOKS.CHECK_IS_FIRST_ORDER_FOR_CLIENT,
  },
] as const;

export const BLOCK_TYPES = {
  SUMMARY: {
    DEFAULT: 'Default',
    PHOTO: 'Photo',
    FILE: 'File',
    ORDER_CANCEL: 'OrderCancel',
    SUBJECT: 'Subject',
  },
  ITEM: { DEFAULT: 'Default' },
} as const;

/** The role of the question behind each answer in an order's summary. */
export const QUESTION_ROLES = {
  COMMENT: 'COMMENT',
  FILE: 'FILE',
  PRICES: 'PRICES',
  DATETIME: 'DATETIME',
  DATETIME_DELIVERY: 'DATETIME_DELIVERY',
  CALENDAR: 'CALENDAR',
  ALLOC: 'ALLOC',
  GEO_DEPARTURE: 'GEO_DEPARTURE',
  GEO_ADDRESS: 'GEO_ADDRESS',
  GEO_DELIVERY: 'GEO_DELIVERY',
  SCHEDULE: 'SCHEDULE',
  PRICE_EDIZM: 'PRICE_EDIZM',
  PUBLISH_TO_BO: 'PUBLISH_TO_BO',
  ADDRESS: 'ADDRESS',
} as const;

/** The reasons for cancelling an order. */
export const ORDER_CANCEL_ACTIONS = {
  NEED_CHANGE_PREP: 'NEED_CHANGE_PREP',
  TRY_CANCEL_WITH_CHOOSEN_PREP: 'TRY_CANCEL_WITH_CHOOSEN_PREP',
  CHANGE_ORDER_DETAILS: 'CHANGE_ORDER_DETAILS',
  ORDER_COMPLETE: 'ORDER_COMPLETE',
  CLIENT_REFUSED: 'CLIENT_REFUSED',
  SPEC_FOR_APPOINTMENT: 'SPEC_FOR_APPOINTMENT',
  ONLY_LOOK_PRICES_AND_SERVICES: 'ONLY_LOOK_PRICES_AND_SERVICES',
  HAS_NO_RESPONSES: 'HAS_NO_RESPONSES',
  ORDER_CANCEL: 'ORDER_CANCEL',
  SPEC_FROM_OTHER_SOURCE: 'SPEC_FROM_OTHER_SOURCE',
  CIRCUMSTANCES_CHANGED: 'CIRCUMSTANCES_CHANGED',
  DISLIKE_SPEC: 'DISLIKE_SPEC',
  DISLIKE_PRICE: 'DISLIKE_PRICE',
  DISLIKE_SERVICE: 'DISLIKE_SERVICE',
} as const;
