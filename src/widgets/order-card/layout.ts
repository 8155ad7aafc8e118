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
