import type { ReviewOnClientPage } from '../answers.generated';
import { aCustomer, type Customer } from './customers';

const words = [
  'Всё чётко объяснили, оплата сразу.',
  'Приятный человек, буду рад поработать ещё.',
  'Заказ отменили в последний момент.',
  'Встретили вовремя, всё подготовили заранее.',
];
const authors = ['Сергей П.', 'Марина К.', 'Тимур Н.', 'Антон В.'];

/** One in four specialists was dissatisfied. */
const reviews = Array.from({ length: 12 }, (_, index) => {
  const isBad = index % 4 === 2;
  return {
    orderId: `${800 - index}`,
    comment: words[index % words.length],
    mark: isBad ? 'NEGATIVE' : 'POSITIVE',
    orderStarted: !isBad,
    received: `2025-${String(12 - index).padStart(2, '0')}-14T12:00:00.000Z`,
    author: authors[index % authors.length],
    tag: isBad ? 'Не пришла' : 'Вежливая',
    tagStatus: index === 2 ? 'DELETED' : 'ACTIVE',
  };
});

/** Specialists' reviews of the client. New clients have none. */
export const reviewsAbout = ({ id }: Customer) => (id === aCustomer().id ? reviews : []);

/** A cursor is the number of reviews before it. */
export function clientReviewsPage(
  customer: Customer,
  input: { limit?: number | null; cursorForward?: string | null },
): ReviewOnClientPage {
  const from = Number(input.cursorForward ?? 0);
  const to = from + (input.limit ?? 10);
  const all = reviewsAbout(customer);
  const { id, name, phone, email, gender } = customer;
  return {
    cursorForward: `${to}`,
    cursorBackward: `${from}`,
    hasNext: to < all.length,
    hasPrev: from > 0,
    reviewsOnClient: all.slice(from, to).map(({ author, tag, tagStatus, ...review }) => ({
      ...review,
      tags: [{ id: tag, title: tag, titleMale: tag, titleFemale: tag, status: tagStatus }],
      author: { score: 4.9, scores: { score: 4.9 }, fullName: author, name: author, shortName: author },
      client: { id, name, phone, email, gender },
    })),
  };
}
