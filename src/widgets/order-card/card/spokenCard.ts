import { plural } from '@core/russian';
import { newMessagesText } from '@entities/order-chats';

export type SpokenCard = {
  status: string;
  title: string;
  updates?: number;
  views?: number;
  replies?: number;
};

/** The card's description for screen readers, because its numbers only have icons next to them. */
export function spokenCard({ status, title, updates, views, replies }: SpokenCard): string {
  const count = (value: number | undefined, ...forms: [string, string, string]) =>
    value ? `${value} ${plural(value, ...forms)}` : '';
  return [
    status,
    title,
    updates ? newMessagesText(updates) : '',
    count(views, 'просмотр', 'просмотра', 'просмотров'),
    count(replies, 'отклик', 'отклика', 'откликов'),
  ]
    .filter(Boolean)
    .join(', ');
}
