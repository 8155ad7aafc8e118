/** The horizontal space around a card. */
export const PADDING_BODY = 16;
/** The padding inside a card. */
export const PADDING_ORDER_CARD = 20;
/** Reserved next to the title for the numbers of views and replies. */
export const INDICATORS_WIDTH = 70;
/** A long title shrinks to fit. */
export const TITLE_MAX_HEIGHT = 80;
export const TITLE_MAX_NUMBER_OF_LINES = 3;
/** The space above and below a card. */
export const MARGIN_ORDER_CARD = 8;
/** A card shrinks slightly while pressed. */
export const CARD_PRESS_SCALE = 0.98;

/** The row above the title of an order's screen. */
export const STATUS_HEIGHT = 24;
/** The radius of the panel on top of a screen's header. */
export const CONTENT_BORDER_RADIUS = 32;
/** How much of the header's lower end is behind that panel. */
export const HEADER_MASK_HEIGHT = 2 * CONTENT_BORDER_RADIUS;
export const HEADER_IMAGE_PATTERN_DEFAULT_OPACITY = 0.1;
export const TITLES_BOTTOM_PADDING = 32;
