import type { ReviewOnClientPage } from '../answers.generated';
import type { Customer } from './customers';

const words = [
  'Всё чётко объяснили, оплата сразу.',
  'Приятный человек, буду рад поработать ещё.',
  'Заказ отменили в последний момент.',
  'Встретили вовремя, всё подготовили заранее.',
];
const authors = ['Сергей П.', 'Марина К.', 'Тимур Н.', 'Антон В.'];

/** What specialists wrote about the client: the third of every four was not pleased. */
export const reviewsOnClient = Array.from({ length: 12 }, (_, index) => {
  const isBad = index % 4 === 2;
  return {
    orderId: `${800 - index}`,
    comment: words[index % words.length],
    mark: isBad ? 'NEGATIVE' : 'POSITIVE',
    orderStarted: !isBad,
    received: `2025-${String(12 - index).padStart(2, '0')}-14T12:00:00.000Z`,
    author: authors[index % authors.length],
    tag: isBad ? 'Не пришла' : 'Вежливая',
  };
});

/** A cursor is the number of reviews before it. */
export function clientReviewsPage(
  { id, name, phone, email, gender }: Customer,
  input: { limit?: number | null; cursorForward?: string | null },
): ReviewOnClientPage {
  const from = Number(input.cursorForward ?? 0);
  const to = from + (input.limit ?? 10);
  return {
    cursorForward: `${to}`,
    cursorBackward: `${from}`,
    hasNext: to < reviewsOnClient.length,
    hasPrev: from > 0,
    reviewsOnClient: reviewsOnClient.slice(from, to).map(({ author, tag, ...review }) => ({
      ...review,
      tags: [{ id: tag, title: tag, titleMale: tag, titleFemale: tag, status: 'ACTIVE' }],
      author: { score: 4.9, scores: { score: 4.9 }, fullName: author, name: author, shortName: author },
      client: { id, name, phone, email, gender },
    })),
  };
}
