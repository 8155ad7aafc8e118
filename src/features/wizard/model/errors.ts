import { NBSP } from './vocabulary';

/** The types of checks on a question's answers. The app itself only uses the first three. */
export const ERRORS_CHECK_TYPES = {
  REGEXP: 'Regexp',
  REQUIRED: 'Required',
  REQUIRED_FREE_INPUT: 'RequiredFreeInput',
  MAX: 'Max',
  MAX_COUNT: 'MaxCount',
  MAX_LEN: 'MaxLength',
  MIN: 'Min',
  MIN_COUNT: 'MinCount',
  MIN_LEN: 'MinLength',
  MAX_GTE_MIN: 'MaxGteMin',
} as const;

export const ERROR_TEXTS = {
  COMMON: 'Произошла внутренняя ошибка',
  EMPTY_ADDRESS: 'Укажите улицу и номер дома, чтобы специалист мог рассчитать время на дорогу',
  INCORRECT_VALUE: 'Некорректное значение',
  MAX_GTE_MIN: 'Максимальное значение должно быть больше минимального',
  REQUIRED_QUESTION: 'Это обязательный вопрос',
  TEXT_TOO_LARGE: 'Текст слишком длинный.\nДетали можно будет обсудить со специалистом',
  RATE_LIMIT: 'Мы уже работаем над заказами, которые вы сделали недавно',
  VALUE_IS_TOO_SMALL: 'Значение слишком маленькое',
  VALUE_IS_TOO_BIG: 'Значение слишком большое',
  VALUE_LESS_THEN_ZERO: 'Укажите значение больше 0',
  REQUIRED_QESTION_CHOICE_MULTI: 'Выберите хотя бы один вариант',
  REQUIRED_QESTION_CHOICE_SINGLE: 'Выберите один из вариантов',
  REQUIRED_QUESTION_WITH_INPUT: 'Заполните это поле',
  REQUIRED_QESTION_PHONE: 'Укажите номер телефона',
  QUESTION_AUTH_IS_NOT_POSSIBLE:
    'Опубликовать заказ могут только авторизованные пользователи. Нажмите кнопку “Войти” и авторизуйтесь удобным для вас способом',
  EMAIL_MISTAKE: 'Ошибка в адресе электронной почты',
  PHONE_MISTAKE: 'Ошибка в номере телефона',
  FORBIDDEN: 'В названии запрещённое слово или услуга',
  ORDER_TITLE_TOO_SHORT: 'Слишком короткое название',
  ORDER_TITLE_TOO_LONG: 'Слишком длинное название',
  REQUIRED_NAME: 'Укажите свое имя',
  REQUIRED_DATE: 'Укажите дату',
  REQUIRED_CODE: 'Подтвердите номер телефона',
  DEFAULT_GEO_ERROR: 'Здесь пока нет «Велто»',
  INVALID_COORDINATES_GEO_ERROR: `Проверьте адрес или выберите точку на${NBSP}карте`,
  INVALID_RADIUS_GEO_ERROR: `Укажите улицу и${NBSP}номер дома, чтобы специалист мог оценить время на${NBSP}дорогу`,
} as const;

// The server's names for session errors.
export const WIZARD_NOT_INITIALIZED_ERROR = 'wizardNotInitialized';
export const NODE_NOT_FOUND_ERROR = 'nodeNotFound';
export const BACK_IS_NOT_ALLOWED = 'backIsNotAllowed';
export const METHOD_NOT_VALID = 'methodNotValid';
export const CURRENT_NODE_NOT_FOUND = 'currentNodeNotFound';
export const INPUT_NODE_ID_NOT_EXISTS_IN_HISTORY = 'inputNodeIdNotExistsInHistory';
export const UNKNOWN_QUESTION_TYPE = 'unknownQuestionType';
export const INVALID_SOURCE_TIME_RANGE = 'invalidSourceTimeRange';
export const ENTRYPOINT_SHOULD_HAVE_ARROW = 'entrypointShouldHaveArrow';
export const NO_WIZARD_IN_SESSION = 'noWizardInSession';
export const NO_WIZARD_RESPONSE_AFTER_RUN = 'noWizardRunResponse';
export const CUSTOM_METHOD_NOT_FOUND = 'customMethodNotFound';
export const UNKNOWN_DOMAIN_FOR_HOOK = 'unknownDomainToGetHook';
export const UNKNOWN_HOOK = 'unknownHook';
export const WIZARD_NOT_FOUND = 'wizardNotFound';
export const WIZARD_NOT_FOUND_BY_SEMANTICS = 'wizardNotFoundBySemantics';
export const NO_PARAMETERS_TO_START_SESSION = 'noParametersToStartSession';
export const SEMANTICS_NOT_INITIALIZED = 'semanticsNotInitialized';
export const SESSION_SHOULD_HAVE_INPUT_PARAMETERS = 'sessionShouldHaveInputParameters';
export const SESSION_NOT_FOUND = 'sessionNotFound';
export const GENERIC_WIZARD_NOT_FOUND = 'genericWizardNotFound';
export const SERVICE_CHOOSE_WIZARD_NOT_FOUND = 'serviceChooseWizardNotFound';
export const SEARCH_BY_DUPLICATES_WIZARD_NOT_FOUND = 'searchByDuplicatesWizardNotFound';
export const SESSION_SHOULD_HAVE_SITE_ID_FOR_UK_DOMAIN = 'sessionShouldHaveSiteIdForUkDomain';
export const ERROR_CODE_GEO_RADIUS_TOO_LARGE = 'GEO_RADIUS_TOO_LARGE';
export const ERROR_CODE_PHONE_VERIFY_CODE = 'PHONE_VERIFY_CODE_ERROR';
export const ERROR_CODE_PHONE_EMPTY = 'ERROR_CODE_PHONE_EMPTY';
export const ERROR_CODE_YANDEX_GEO_CODE_FAIL = 'ERROR_CODE_YANDEX_GEO_CODE_FAIL';
export const ERROR_CODE_FAIL_FIND_GEOPLACES = 'ERROR_CODE_FAIL_FIND_GEOPLACES';
export const ERROR_CODE_FAIL_FIND_MMETROS = 'ERROR_CODE_FAIL_FIND_MMETROS';
export const LEVEL_ERROR = 'Error';

/** The reasons why an order can't be published. */
export const ORDER_PUBLISH_ERROR_TYPES = {
  DUPLICATE: 'duplicate',
  UNSPECIFIED: 'unspecified',
  FORBIDDEN: 'forbidden',
} as const;
