// For a chat that is part of a web page.

/** The element where the unread messages begin. */
export const UNREAD_ELEMENT_ID = 'unread-messages';
/** How far from the edge of the list that element already counts as reached. */
export const LIST_SCROLL_SPY_OFFSET = 225;

/** Whether a picture only exists in this browser. */
export const isBlobImage = (address: string): boolean => address.startsWith('blob:');
