import type { Upload } from '../files/files';
import { trades, type Specialist } from '../profile/specialists';

/** What a client wrote about a specialist. Without a text it is a mark only. */
export type Review = {
  id: string;
  profileId: string;
  orderId: string | null;
  author: string;
  mark: string;
  text: string;
  price: number | null;
  /** 5 is published, other states are on their way there. */
  status: number;
  serviceId: string | null;
  received: string;
  reply?: string;
  files: Upload[];
};

export const aReview = (fields?: Partial<Review>): Review => ({
  id: '1',
  profileId: '1001',
  orderId: null,
  author: 'Мария',
  mark: '5',
  text: 'Всё сделали быстро и аккуратно.',
  price: null,
  status: 5,
  serviceId: null,
  received: '2025-11-14',
  files: [],
  ...fields,
});

const authors = ['Мария', 'Олег', 'Екатерина', 'Павел', 'Нина'];
const texts = [
  'Приехал вовремя, всё объяснил и сделал за час. Рекомендую!',
  '',
  'Хорошая работа, но пришлось подождать.',
  'Очень довольны, обратимся ещё раз.',
  'Аккуратно, спокойно, без лишних слов.',
];

/** As many as the specialist's count says, newest first. */
export const reviewsOf = ({ id, reviewsCount, trade }: Specialist): Review[] =>
  Array.from({ length: reviewsCount }, (_, index) => {
    const { services } = trades[trade];
    const day = new Date(Date.UTC(2025, 10, 14) - index * 3 * 24 * 60 * 60 * 1000);
    return aReview({
      id: `${id}-${index + 1}`,
      profileId: id,
      author: authors[index % authors.length],
      mark: index % 9 === 4 ? '4' : index % 4 === 3 ? '5+' : '5',
      text: texts[index % texts.length],
      price: index % 3 ? null : 1500 + 100 * (index % 10),
      serviceId: services[index % services.length]!.id,
      received: day.toISOString().slice(0, 10),
      reply: index % 10 ? undefined : 'Спасибо, было приятно помочь!',
    });
  });
