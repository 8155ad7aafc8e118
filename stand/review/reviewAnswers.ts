import { GraphQLError } from 'graphql';
import { NBSP, prettyNumber } from '@core/russian';
import type { Mutation, OrderMark, Profile, Query, WrittenReview } from '../answers.generated';
import { dayOf, prettyDate, times } from '../dates';
import { fileOf } from '../files/files';
import { changeOrder } from '../order/changeOrder';
import { servicesOf, type Specialist } from '../profile/specialists';
import { services as allServices } from '../profile/trades';
import type { Context, World } from '../world';
import { allReviews, sortReviews } from './allReviews';
import { aReview, type Kind, type Review } from './reviews';

const nameService = (id: string | null) =>
  allServices.filter((service) => service.id === id).map(({ name }) => ({ name }));

export function reviewOf(review: Review, context: Context): WrittenReview {
  const { id, status, text, mark, price, author, orderId, reply, received, files, profileId } = review;
  const { clock, orders, specialists } = context.world;
  return {
    __typename: 'WrittenReview',
    _id: id,
    status,
    text,
    veltoMark: mark,
    provider: { _id: profileId, name: specialists.find((each) => each.id === profileId)?.name },
    reviewPrice: price ? { value: price, currency: { symbol: '₽' } } : null,
    price: price ? `${prettyNumber(price)}${NBSP}₽` : null,
    name: author,
    author: { _id: orders.find((order) => order.id === orderId)?.customerId ?? `author-${id}` },
    reply,
    prettyDateReceived: prettyDate(received, clock.now()),
    services: { main: nameService(review.serviceId), other: nameService(review.otherServiceId) },
    oFiles: files.map((file) => fileOf(file, context)),
  };
}

const itemOf = (review: Review, context: Context): WrittenReview | OrderMark => ({
  ...reviewOf(review, context),
  __typename: review.text ? 'WrittenReview' : 'OrderMark',
});

/** The number of a specialist's reviews, and their ratings. */
export function marksOf(specialist: Specialist, world: World) {
  const find = allReviews(specialist, world);
  const histogram = [5, 4, 3, 2, 1].map((value) => ({
    value: `${value}`,
    count: find(({ mark }) => Number.parseInt(mark, 10) === value).count,
  }));
  const count = histogram.reduce((total, each) => total + each.count, 0);
  const sum = histogram.reduce((total, each) => total + each.count * Number(each.value), 0);
  return { histogram, count, average: count && sum / count };
}

/** The number of reviews for each service, and in total. */
function countByService(specialist: Specialist, world: World) {
  const find = allReviews(specialist, world);
  const counts = servicesOf(specialist).map(({ id, name }) => ({
    serviceId: id,
    name,
    count: find(({ serviceId }) => serviceId === id).count,
  }));
  return { total: find(() => true).count, counts };
}

/** A cursor is the number of reviews before it. */
export const profileReviews =
  (specialist: Specialist): Profile['reviews'] =>
  ({ first, after, sort, reviewsFilterOptions: filter }, context) => {
    const find = allReviews(specialist, context.world);
    const isAsked = ({ serviceId }: Kind) =>
      (!filter?.servicesFilter.length || filter.servicesFilter.includes(serviceId ?? '')) &&
      !filter?.excludeServicesFilter.includes(serviceId ?? '');
    const services = servicesOf(specialist).map(({ id }) => id);
    const sorted = sortReviews(
      (fits) => find((kind) => isAsked(kind) && fits(kind)),
      services,
      sort ?? { by: 'DATE', order: 'DESC' },
    );
    const from = Number(after ?? 0);
    const to = Math.min(from + (first ?? 10), sorted.count);
    const { count, histogram } = marksOf(specialist, context.world);
    return {
      totalCount: count,
      filteredCount: sorted.count,
      pageInfo: { endCursor: `${to}`, hasNextPage: to < sorted.count },
      reviewsMarksHistogram: histogram,
      edges: Array.from({ length: Math.max(0, to - from) }, (_, index) => ({
        node: itemOf(sorted.at(from + index), context),
      })),
      servicesWithReviewsCount: () => countByService(specialist, context.world).counts,
      availableReviewsSorts: [
        { label: 'О вашей услуге', sortBy: 'SERVICE', sortOrder: 'DESC' },
        { label: 'Новые', sortBy: 'DATE', sortOrder: 'DESC' },
        { label: 'Положительные', sortBy: 'MARK', sortOrder: 'DESC' },
        { label: 'Отрицательные', sortBy: 'MARK', sortOrder: 'ASC' },
      ],
    };
  };

/** The first grade contains the rating. */
const markByGrade: Record<number, string> = { 0: '1', 1: '2', 3: '3', 6: '4', 9: '5', 10: '5+' };

/** The link to the form is only valid for one order and its chosen specialist. */
function orderOfLink(
  { orderId, profileId, hash }: { orderId?: string | null; profileId?: string | null; hash?: string | null },
  { world }: Context,
) {
  const order = world.orders.find((each) => each.id === orderId && each.hash === hash);
  if (!order || order.appointedId !== profileId)
    throw new Error('This link is not for reviewing this specialist');
  return order;
}

const sentAnHour = 3;

/** Reports in the response's list of errors which limit was reached. */
class LimitError extends GraphQLError {
  constructor(readonly limitId: string) {
    super('Too often', { path: ['sendReview'] }); // if there is a path, `graphql` doesn't change the error
  }
  override toJSON() {
    return { ...super.toJSON(), limitId: this.limitId };
  }
}

export const reviewAnswers = {
  reviewByHash: (link, context) => {
    const order = orderOfLink(link, context);
    const review = context.world.reviews.find(({ orderId }) => orderId === order.id);
    return review ? reviewOf(review, context) : null;
  },
  /** The entry for all services comes first, followed by the order's own service. */
  profileServicesWithReviewsCount: ({ profileId, currentOrderId }, { world }) => {
    const specialist = world.specialists.find(({ id }) => id === profileId);
    if (!specialist) return null;
    const { total, counts } = countByService(specialist, world);
    const ordered = world.orders.find(({ id }) => id === currentOrderId)?.serviceId;
    const isOrdered = ({ serviceId }: (typeof counts)[number]) => Number(serviceId === ordered);
    return [
      { placeholderServiceName: 'все услуги', count: total },
      ...counts
        .toSorted((one, other) => isOrdered(other) - isOrdered(one))
        .map(({ serviceId, name, count }) => ({ service: { _id: serviceId, name }, count })),
    ];
  },
  /** A new review of the same order replaces the old one, but only a few can be sent per hour. */
  sendReview: ({ input }, context) => {
    const { clock, reviews, uploads, nextId } = context.world;
    const order = orderOfLink(input, context);
    const mark = markByGrade[input.grades?.[0] ?? -1];
    if (!mark) throw new Error('A review needs a mark');
    if ((input.price ?? 0) < 0) throw new Error('A price is not below zero');
    const files = (input.oFileIds ?? []).map((id) => uploads.find((upload) => upload.id === id));
    if (!files.every((file) => file !== undefined)) throw new Error('A photo has not been uploaded');

    const old = reviews.find(({ orderId }) => orderId === order.id);
    const now = clock.now();
    const sentAt = (old?.sentAt ?? []).filter((time) => now - time < times.hour);
    if (sentAt.length >= sentAnHour) throw new LimitError('review_edit');
    const review = aReview({
      id: old?.id ?? nextId(),
      profileId: order.appointedId!,
      orderId: order.id,
      author: input.name ?? '',
      mark,
      text: input.text,
      price: input.price ?? null,
      status: 1,
      received: dayOf(now),
      files,
      sentAt: [...sentAt, now],
    });
    reviews.splice(old ? reviews.indexOf(old) : 0, old ? 1 : 0, review);
    if (order.status === 40) changeOrder(context.world, { id: order.id, status: 60 });
    return { review: reviewOf(review, context) };
  },
} satisfies Partial<Query & Mutation>;
