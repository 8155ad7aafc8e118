// The names under which a card and the order's screen know each other's parts.

/** The parts that travel between the two, the lowest first. */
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

type Id = string | number | null | undefined;

export const getOrderIdSharedElement = (prefix: string, id: Id): string => `${prefix}-${id || 0}`;

/** Orders pass their id, drafts that of their questionnaire. */
export const getOrderSharedId = (id: Id): string => getOrderIdSharedElement('orderCard', id);
