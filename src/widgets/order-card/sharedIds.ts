// The names that connect the elements of a card with those of the order's screen.

/** The elements that move between the two, from bottom to top. */
export const ORDER_CARD_SHARED_PARTS = [
  'Background',
  'Title-Small',
  'Title',
  'Status-Icon',
  'Status-Text',
  'Status-Text-Small',
  'Indicators',
  'Dots-Menu',
  'Unread-Counter',
  'RateStars',
] as const;

/** The ID of one of these elements, on both screens. */
export type OrderCardSharedElementId = `${string}-${(typeof ORDER_CARD_SHARED_PARTS)[number]}`;

type Id = string | number | null | undefined;

export const getOrderIdSharedElement = (prefix: string, id: Id): string => `${prefix}-${id || 0}`;

/** Pass the ID of an order, or the questionnaire's ID for a draft. */
export const getOrderSharedId = (id: Id): string => getOrderIdSharedElement('orderCard', id);
