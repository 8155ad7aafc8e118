import { Easing } from 'react-native-reanimated';

/** The height of the pill, and of the card before it is measured. */
export const EYE_SIZE = 52;
export const CONTENT_MARGIN = 16;
export const HANDLE_CONTAINER_HEIGHT = 24;
export const HANDLE_CONTAINER_OFFSET = 10;
export const ACTION_GROUP_HEIGHT = 140;
export const ACTION_SIZE = 72;
export const CHEVRON_UP_ICON_SIZE = 52;
export const ICON_SIZE = 24;
/** In points per second. Swiping this fast closes the card, however short the swipe. */
export const HIGH_VELOCITY = 1000;

export const ANIMATION_DURATION = 300;
export const SPRING_ANIMATION = { mass: 1, stiffness: 200, damping: 18 };
export const DEFAULT_CURVE_ANIMATION = {
  duration: ANIMATION_DURATION,
  easing: Easing.inOut(Easing.ease),
};

// Measures of the design that the panel doesn't need yet.
export const ACTION_CONTAINER_SIZE = 86;
export const BOTTOM_SHEET_EXTENDED_HEIGHT = 20;
export const SMALL_CARD_OFFSET = 10;
export const SMALL_CARD_PADDING = 18;
export const SMALL_CARD_OFFSET_DESCRIPTION = 8;
export const ANIMATION_DELAY = 300;
