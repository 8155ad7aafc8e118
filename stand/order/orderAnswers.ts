import { on } from 'node:events';
import type { Order as OrderAnswer, Subscription } from '../answers.generated';
import type { Customer } from '../client/customers';
import { prettyDate } from '../dates';
import { findProfiles } from '../profile/profileAnswers';
import { reviewOf } from '../review/reviewAnswers';
import type { Context } from '../world';
import type { Order } from './orders';

function orderOf(order: Order, context: Context): OrderAnswer {
  const { id, title, date, status, statusText, isPublished, appointedId, hash } = order;
  const review = context.world.reviews.filter(({ orderId }) => orderId === id);
  const [appointed] = findProfiles([appointedId], context);
  return {
    _id: id,
    date,
    orderTitle: title,
    name: title,
    authReviewLink:
      appointedId && status >= 40 ? `/profile/${appointedId}/reviews/add/?o=${id}&hsh=${hash}` : null,
    receivdPretty: prettyDate(date),
    status: `${status}`,
    statusDescription: statusText,
    isPublishedToBo: isPublished,
    wasOncePublishedToBo: true,
    isBoostedRecently: false,
    isRefusedByCurrentUser: false,
    viewsInBackoffice: order.views,
    hasReview: review.length > 0,
    canRepeated: status >= 40,
    orderHash: hash,
    wizardSession: order.sessionId,
    orderUser: { inboxTotals: { totalNotShownCount: order.unread } },
    responses: findProfiles(order.repliedIds, context).map((profile) => ({ profile, status: 'NEW' })),
    appointedPrep: appointed ? { profile: appointed } : null,
    chosen: findProfiles(order.chosenIds, context),
    reviews: review.map((each) => reviewOf(each, context)),
  };
}

export const ordersOf = ({ id }: Customer, context: Context): OrderAnswer[] =>
  context.world.orders.filter(({ customerId }) => customerId === id).map((order) => orderOf(order, context));

/** After changing an order, emit `changed` with its server event and its id. */
export const orderSubscriptions = {
  async *orders({ orderId, events, sendInitialState }, context) {
    const read = () => {
      const own = context.world.orders.filter(
        ({ id, customerId }) => id === orderId && customerId === context.customer?.id,
      );
      return { orders: own.map((order) => orderOf(order, context)) };
    };
    const changes = on(context.world.events, 'changed', { signal: context.signal });
    if (sendInitialState) yield read();
    for await (const [event, id] of changes) if (events.includes(event) && id === orderId) yield read();
  },
} satisfies Partial<Subscription>;
