/** How many milliseconds it may take until specialists see a new order. */
const PUBLISHING_LASTS = 60_000;
const createdAt = new Map<string, number>();

export const rememberNewOrder = (orderId: string): void => void createdAt.set(orderId, Date.now());

/**
 * The customer has just created this order. The server calls it hidden until specialists see it, which it isn't for the
 * customer. If this takes unusually long, they should know.
 */
export const isNewOrder = (orderId: string): boolean =>
  Date.now() - (createdAt.get(orderId) ?? -Infinity) < PUBLISHING_LASTS;
