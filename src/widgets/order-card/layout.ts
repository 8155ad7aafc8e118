/** The space beside a card. */
export const PADDING_BODY = 16;
/** The space inside it. */
export const PADDING_ORDER_CARD = 20;
/** Kept free beside the title, for views and replies. */
export const INDICATORS_WIDTH = 70;
/** A long title gets smaller to fit in. */
export const TITLE_MAX_HEIGHT = 80;
export const TITLE_MAX_NUMBER_OF_LINES = 3;
/** Above a card and below it. */
export const MARGIN_ORDER_CARD = 8;
/** A pressed card is a little smaller. */
export const CARD_PRESS_SCALE = 0.98;

/** The row above the title of an order's screen. */
export const STATUS_HEIGHT = 24;
/** Of the panel that lies on a screen's header. */
export const CONTENT_BORDER_RADIUS = 32;
/** So much of the header's lower end is behind that panel. */
export const HEADER_MASK_HEIGHT = 2 * CONTENT_BORDER_RADIUS;
export const HEADER_IMAGE_PATTERN_DEFAULT_OPACITY = 0.1;
export const TITLES_BOTTOM_PADDING = 32;
