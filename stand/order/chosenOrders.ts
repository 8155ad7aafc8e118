import { times } from '../dates';
import type { Specialist } from '../profile/specialists';
import { anOrder, type Order } from './orders';

/** Special cases of a chosen specialist or an appointment, described by the orders' titles. */
const casesFor = (bannedId: string): Partial<Order>[] => [
  { title: 'Специалист выбран', appointedId: '1001', repliedIds: ['1001', '1002', '1003'] },
  { title: 'По договору', appointedId: '1003', repliedIds: ['1003'], status: 30 },
  { title: 'Без чата', appointedId: '1002' },
  { title: 'Специалист заблокирован', appointedId: bannedId, repliedIds: [bannedId, '1001'] },
  { title: 'Заблокирован и без чата', appointedId: bannedId },
  { title: 'Адрес без точки на карте', appointedId: '1001', repliedIds: ['1001'], coordinates: null },
  {
    title: 'Адрес, которого нет',
    appointedId: '1001',
    repliedIds: ['1001'],
    coordinates: null,
    address: 'За третьей сосной',
  },
  { title: 'День без времени', appointedId: '1001', repliedIds: ['1001'], hasHour: false },
  { title: 'Ждёт отзыва', appointedId: '1001', repliedIds: ['1001'], status: 40 },
  { title: 'С отзывом', appointedId: '1002', repliedIds: ['1002'], status: 60 },
];

export function makeChosenOrders(specialists: Specialist[], now: number): Order[] {
  const { id: bannedId } = specialists.find(({ isBanned }) => isBanned)!;
  return casesFor(bannedId).map((fields, index) =>
    anOrder({ id: `${830 - index}`, madeAt: now - (index + 1) * times.hour, status: 20, ...fields }),
  );
}
