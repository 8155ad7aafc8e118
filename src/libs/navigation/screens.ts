// All route names in the app. This file has no imports, so that it can be imported anywhere.

export const ROOT_STACK_ID = 'root-stack';
export const USER_SETTINGS_STACK_ID = 'user-settings-stack';

const AUTH_SCREENS = {
  HOME: 'auth/home',
  SMS_CODE_STEP: 'auth/codeCheck',
  ADD_PHOTO: 'auth/addPhoto',
  MICRO_PROFILE: 'auth/microProfile',
  PERMISSIONS_REQUEST: 'auth/permissionsRequest',
} as const;

const GEO_SCREENS = {
  SELECTOR_FULL_SCREEN: 'geo/geoSelectorFullScreen',
  SELECTOR_BOTTOM_SHEET: 'geo/geoSelectorBottomSheet',
  GEOPLACES: 'geo/geoplaces',
} as const;

const ORDER_SCREENS = {
  DETAIL_NEW: 'orders/new',
  DETAIL_NO_SHARED_ELEMENT: 'orders/detailNoSharedElement',
  DETAIL: 'orders/detail',
  CHAT: 'orders/chat',
  REVIEW: 'orders/review',
  CANCEL_CHOSEN_SPEC: 'orders/cancelChosenSpec',
  CANCEL_POLL: 'orders/cancelPoll',
  BAN_PROFILE: 'orders/banProfile',
} as const;

const PROFILE_SCREENS = {
  MAIN: 'profile/main',
  ABOUT_YOURSELF: 'profile/about_yourself',
  FULL_INFO_LIST: 'profile/full_info_list',
  MEDIA: 'profile/media',
  MEDIA_GALLERY: 'profile/media_gallery',
  REVIEWS_GALLERY: 'profile/reviews_gallery',
  REVIEWS_LIST: 'profile/reviews_list',
  COMPLAIN_ABOUT_PROFILE: 'profile/complain_about_profile',
  COMPLAIN_ABOUT_REVIEW: 'profile/complain_about_review',
  SERVICES_PRICES_LIST: 'profile/services_prices',
  SERVICE_PRICE: 'profile/service_price',
  GEO: 'profile/geo',
} as const;

const WIZARD_SCREENS = { PLAYER: 'wizard/player' } as const;

const ROOT_SCREENS = {
  MAIN_SCREEN: 'mainScreen',
  TOLM_SCREEN: 'tolmScreen',
  SPLASH_PAGE: 'splash',
  DOWNLOADING_CODE_PUSH_SCREEN: 'downloading-code-push',
  ERROR_SCREEN: 'error',
  DEBUG: 'debug',
  STAND_SETTINGS: 'standSettings',
  EMPTY: 'empty',
  WEBVIEW: 'webview',
  MARKDOWN_BOTTOMSHEET: 'markdown_bottomsheet',
  SUPPORT_ROOT_SCREEN: 'supportRootScreen',
  SUPPORT_DETAIL_SCREEN: 'supportDetailScreen',
  SUPPORT_CHAT_SCREEN: 'supportChatScreen',
  SUPPORT_ROOT_SCREEN_STACKABLE: 'supportRootScreenStackable',
  SUPPORT_CHAT_SCREEN_STACKABLE: 'supportChatScreenStackable',
  GALLERY_FULLSCREEN: 'galleryFullscreen',
  BACK_IN_ZOZ: 'user-settings/back-in-zoz',
  FEEDBACK_ABOUT_APP: 'user-settings/feedback-about-app',
  ONBOARDING: 'onboarding',
  ONBOARDING_BOTTOM_SHEET: 'onboardingBottomSheet',
  LISTING: 'listingScreen',
  LISTING_SEARCH: 'listingSearchScreen',
  LISTING_VERTICAL: 'listingVerticalScreen',
  PERMISSION_FROM_ZOZ: 'permissionsFromZozScreen',
} as const;

/** Settings routes on the root stack. Those inside the settings' own stacks are below. */
const USER_SETTINGS_ROOT_SCREENS = {
  STACK: 'userSettings/stack',
  CHANGE_EMAIL: 'user-settings/stack/change-email',
  CHANGE_PHONE: 'user-settings/stack/change-phone',
  GENDER_SELECT: 'user-settings/stack/gender-select',
  NOTIFICATIONS_PERMISSION: 'user-settings/stack/notifications-permission',
} as const;

const SUMMARY_SCREENS = { UK: 'summary/uk', NK: 'summary/nk' } as const;

export const SCREENS = {
  AUTH: AUTH_SCREENS,
  GEO: GEO_SCREENS,
  ORDER: ORDER_SCREENS,
  PROFILE: PROFILE_SCREENS,
  WIZARD: WIZARD_SCREENS,
  ROOT: ROOT_SCREENS,
  USER_SETTINGS: USER_SETTINGS_ROOT_SCREENS,
  SUMMARY: SUMMARY_SCREENS,
} as const;

export const USER_SETTINGS_SCREENS = {
  HOME: 'user-settings/stack/home',
  CLIENT_PROFILE: 'user-settings/stack/client-profile',
  CLIENT_PROFILE_EDIT: 'user-settings/stack/client-profile-edit',
  NOTIFICATIONS: 'user-settings/stack/notifications',
  ORDERS_LIST: 'user-settings/stack/orders-list',
  ABOUT_APP: 'user-settings/stack/about-app',
  ENTER_EMAIL: 'user-settings/stack/enter-email',
  EMAIL: 'user-settings/stack/email',
} as const;
