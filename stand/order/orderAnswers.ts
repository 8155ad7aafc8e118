import { on } from 'node:events';
import type { Mutation, Order as OrderAnswer, Query, Subscription } from '../answers.generated';
import { chatsOf, unreadBy } from '../chat/chats';
import type { Customer } from '../client/customers';
import { dayOf, prettyDate, times } from '../dates';
import { cities } from '../geo/cities';
import { findProfiles } from '../profile/profileAnswers';
import type { Specialist } from '../profile/specialists';
import { services } from '../profile/trades';
import { reviewOf } from '../review/reviewAnswers';
import type { Context } from '../world';
import { actOnOrder } from './actOnOrder';
import { managementCenterOf } from './managementCenter';
import {
  boostEndsIn,
  canBeArchived,
  chosenFor,
  isBeingPublished,
  isOpen,
  type Order,
  reviewLinkOf,
  viewsOf,
} from './orders';

function describeStatus(order: Order, appointed: Specialist | undefined) {
  const { isPublished, repliedIds, status } = order;
  if (status >= 90) return 'Заказ отменён';
  if (status >= 40) return 'Заказ выполнен';
  if (status >= 20) return appointed ? `${appointed.name.split(' ')[0]} выполнит заказ` : 'Специалист найден';
  if (!isPublished && !isBeingPublished(order)) return 'Заказ скрыт';
  return repliedIds.length > 0 ? 'Специалисты отвечают' : 'Ждём предложений';
}

const clockTime = new Intl.DateTimeFormat('ru', { timeStyle: 'short', timeZone: 'Europe/Moscow' });

export function orderOf(order: Order, context: Context): OrderAnswer {
  const { address, cityId, coordinates, hasHour, id, isPublished, madeAt, startsAt, status, title } = order;
  const { chats, clock, reviews, specialists } = context.world;
  const now = clock.now();
  const written = reviews.filter(({ orderId }) => orderId === id);
  const [appointed] = findProfiles([order.appointedId], context);
  const service = services.find((each) => each.id === order.serviceId);
  const city = cities.find((each) => each.id === cityId);
  const project = service && { _id: service.project };
  return {
    _id: id,
    date: dayOf(madeAt),
    orderTitle: title,
    name: title,
    authReviewLink: reviewLinkOf(order),
    receivdPretty: prettyDate(dayOf(madeAt), now),
    status: `${status}`,
    statusDescription: describeStatus(
      order,
      specialists.find((each) => each.id === order.appointedId),
    ),
    isPublishedToBo: isPublished,
    wasOncePublishedToBo: order.wasPublished,
    isBoostedRecently: boostEndsIn(order, now) > 0,
    isRefusedByCurrentUser: false,
    isOtznm: false,
    viewsInBackoffice: viewsOf(order),
    hasReview: written.length > 0,
    canRepeated: status >= 40,
    canCancel: status < 40,
    canEditOrder: isOpen(order),
    canBeArchived: canBeArchived(order),
    orderHash: order.hash,
    wizardSession: order.sessionId,
    commonService: { name: service?.name, isTermAssumed: true },
    initialPservice: service && { _id: service.id, name: service.name, project },
    pservices: service && [{ _id: service.id }],
    city: { gityId: cityId, project },
    executionAddress: address
      ? {
          address: ({ ignoreCountry }) =>
            ignoreCountry === false ? `Россия, ${city?.name}, ${address}` : address,
          coords: coordinates,
        }
      : null,
    executionDateAndTime: {
      date: { timestampMs: `${startsAt}` },
      time: hasHour
        ? { short: `${clockTime.format(startsAt)}–${clockTime.format(startsAt + 2 * times.hour)}` }
        : null,
    },
    processingDescriptionBlock: { toggleBO: { canChangeToBo: isOpen(order), isPublished } },
    orderUser: {
      inboxTotals: {
        totalNotShownCount: chatsOf(order, chats).reduce(
          (sum, chat) => sum + unreadBy('CLIENT', chat).length,
          0,
        ),
      },
      chats: () =>
        chatsOf(order, chats).map((chat) => ({
          unreadMessageCount: unreadBy('CLIENT', chat).length,
          users: findProfiles([chat.profileId], context).map((profile) => ({
            __typename: 'ProfileChatUser',
            profile,
          })),
        })),
    },
    responses: () => findProfiles(order.repliedIds, context).map((profile) => ({ profile, status: 'NEW' })),
    machineryItems: () =>
      order.invitations.flatMap(({ isByServer, profileId, sentAt, viewedAt }) =>
        findProfiles([profileId], context).map((profile) => ({
          status: viewedAt ? 'viewed' : 'sent',
          statusChangeTime: Math.floor((viewedAt ?? sentAt) / 1000),
          hasInvitationFromVeer: isByServer,
          profile,
        })),
      ),
    machineryStatus: order.invitations.length > 0 ? 'READY' : 'PREPARING',
    orderManagementCenter: managementCenterOf(order, now),
    appointedPrep: appointed ? { profile: appointed, contacts: { phone: appointed.phone } } : null,
    chosen: findProfiles(chosenFor(order), context),
    executors: appointed ? [appointed] : [],
    reviews: written.map((each) => reviewOf(each, context)),
    lastWrittenReview: () => written.map((each) => reviewOf(each, context)).at(-1) ?? null,
  };
}

export const ordersOf = ({ id }: Customer, context: Context): OrderAnswer[] =>
  context.world.orders.filter(({ customerId }) => customerId === id).map((order) => orderOf(order, context));

/** Customers can only see their own orders. */
export const findOwn = (ids: string[], { customer, world }: Context): Order[] =>
  world.orders.filter(({ id, customerId }) => ids.includes(id) && customerId === customer?.id);

export const orderAnswers = {
  orders: ({ id }, context) => findOwn(id, context).map((order) => orderOf(order, context)),
  changeOrderBoStatus: ({ input: { isPublished, orderId } }, context) => {
    const [order] = findOwn([orderId], context);
    if (!order || !isOpen(order)) return { success: false };
    actOnOrder(context.world, { id: orderId, isPublished });
    return { success: true };
  },
  voverOOrderCancelByWizard: ({ orderId }, context) => {
    const [order] = findOwn([orderId], context);
    if (!order || order.keepsOpen || (order.status >= 40 && order.status < 90)) return false;
    if (order.status < 90) actOnOrder(context.world, { id: orderId, status: 90 });
    return true;
  },
  actualizeOrder: ({ orderId }, context) => {
    const [order] = findOwn([orderId], context);
    if (!order || !isOpen(order) || boostEndsIn(order, context.world.clock.now()) > 0)
      return { success: false };
    actOnOrder(context.world, { id: orderId, boostedAt: context.world.clock.now() });
    return { success: true };
  },
} satisfies Partial<Query & Mutation>;

export const orderSubscriptions = {
  async *orders({ orderId, events, sendInitialState }, context) {
    const read = () => ({ orders: findOwn([orderId], context).map((order) => orderOf(order, context)) });
    const changes = on(context.world.events, 'orderChanged', { signal: context.signal });
    if (sendInitialState) yield read();
    for await (const [order, told] of changes as AsyncIterable<[Order, string[]]>)
      if (order.id === orderId && order.customerId === context.customer?.id)
        if (events.some((event) => told.includes(event))) yield read();
  },
} satisfies Partial<Subscription>;
