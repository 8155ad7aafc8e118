import type { Mutation, OrderMark, Profile, Query, WrittenReview } from '../answers.generated';
import { prettyDate, today } from '../dates';
import { fileOf } from '../files/files';
import { trades, type Specialist } from '../profile/specialists';
import type { Context } from '../world';
import { aReview, reviewsOf, type Review } from './reviews';

export function reviewOf(review: Review, context: Context): WrittenReview {
  const { id, status, text, mark, price, author, reply, received, files, profileId } = review;
  const specialist = context.world.specialists.find((each) => each.id === profileId);
  return {
    __typename: 'WrittenReview',
    _id: id,
    status,
    text,
    veltoMark: mark,
    provider: { _id: profileId, name: specialist?.name },
    reviewPrice: price ? { value: price, currency: { symbol: '₽' } } : null,
    price: price ? `${price} ₽` : null,
    name: author,
    author: { _id: `author-${author}` },
    reply,
    prettyDateReceived: prettyDate(received),
    services: { main: servicesOf(review).map(({ name }) => ({ name })), other: [] },
    oFiles: files.map((file) => fileOf(file, context)),
  };
}

const allServices = Object.values(trades).flatMap(({ services }) => services);
const servicesOf = ({ serviceId }: Review) => allServices.filter(({ id }) => id === serviceId);

const itemOf = (review: Review, context: Context): WrittenReview | OrderMark =>
  review.text ? reviewOf(review, context) : { ...reviewOf(review, context), __typename: 'OrderMark' };

const marks = ['1', '2', '3', '4', '5', '5+'];
const orders: Record<string, (one: Review, other: Review) => number> = {
  MARK: (one, other) => marks.indexOf(one.mark) - marks.indexOf(other.mark),
  DATE: (one, other) => one.received.localeCompare(other.received),
};

/** All reviews of a specialist, sorted, filtered and page by page: a cursor is the number of reviews before it. */
export const profileReviews =
  (specialist: Specialist): Profile['reviews'] =>
  ({ first, after, sort, reviewsFilterOptions: filter }, context) => {
    const sent = context.world.reviews.filter(({ profileId }) => profileId === specialist.id);
    const all = [...sent, ...reviewsOf(specialist)];
    const matching = all.filter(
      ({ serviceId }) =>
        (!filter?.servicesFilter.length || filter.servicesFilter.includes(serviceId ?? '')) &&
        !filter?.excludeServicesFilter.includes(serviceId ?? ''),
    );
    const sorted = matching.toSorted(orders[sort?.by ?? ''] ?? (() => 0));
    if (sort?.order === 'DESC' && orders[sort.by]) sorted.reverse();
    const from = Number(after ?? 0);
    const to = from + (first ?? 10);
    return {
      totalCount: all.length,
      filteredCount: matching.length,
      pageInfo: { endCursor: `${to}`, hasNextPage: to < matching.length },
      reviewsMarksHistogram: marks.map((value) => ({
        value,
        count: all.filter(({ mark }) => mark === value).length,
      })),
      edges: sorted.slice(from, to).map((review) => ({ node: itemOf(review, context) })),
      servicesWithReviewsCount: trades[specialist.trade].services.map(({ id }) => ({
        serviceId: id,
        count: all.filter(({ serviceId }) => serviceId === id).length,
      })),
      availableReviewsSorts: [
        { label: 'По услугам', sortBy: 'SERVICE', sortOrder: 'DESC' },
        { label: 'Сначала новые', sortBy: 'DATE', sortOrder: 'DESC' },
        { label: 'Сначала положительные', sortBy: 'MARK', sortOrder: 'DESC' },
        { label: 'Сначала отрицательные', sortBy: 'MARK', sortOrder: 'ASC' },
      ],
    };
  };

/** The first grade tells the mark. */
const markByGrade: Record<number, string> = { 0: '1', 1: '2', 3: '3', 6: '4', 9: '5', 10: '5+' };

export const reviewAnswers = {
  reviewByHash: ({ profileId, orderId, hash }, context) => {
    const { orders: known, reviews } = context.world;
    if (!known.some((order) => order.id === orderId && order.hash === hash)) return null;
    const review = reviews.find((each) => each.orderId === orderId && each.profileId === profileId);
    return review ? reviewOf(review, context) : null;
  },
  /** A second review of the same order takes the first one's place. */
  sendReview: ({ input }, context) => {
    const { orders: known, reviews, uploads } = context.world;
    const order = known.find(({ id, hash }) => id === input.orderId && hash === input.hash);
    const mark = markByGrade[input.grades?.[0] ?? -1];
    if (!order || !input.profileId || !mark) throw new Error('Not the review of an order');
    const old = reviews.findIndex(({ orderId }) => orderId === order.id);
    const review = aReview({
      id: old < 0 ? context.world.nextId() : reviews[old]!.id,
      profileId: input.profileId,
      orderId: order.id,
      author: input.name ?? '',
      mark,
      text: input.text,
      price: input.price ?? null,
      status: 1,
      received: today,
      files: uploads.filter(({ id }) => input.oFileIds?.includes(id)),
    });
    reviews.splice(old < 0 ? 0 : old, old < 0 ? 0 : 1, review);
    return { review: reviewOf(review, context) };
  },
} satisfies Partial<Query & Mutation>;
