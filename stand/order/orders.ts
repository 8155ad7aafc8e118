import { createHash } from 'node:crypto';

export type Order = {
  id: string;
  customerId: string;
  title: string;
  date: string;
  /** Open up to 15; 20 to 60 once a specialist is found (40: can be reviewed); from 90 on cancelled. */
  status: number;
  statusText: string;
  isPublished: boolean;
  views: number;
  unread: number;
  /** Specialists by their ids. */
  repliedIds: string[];
  appointedId: string | null;
  chosenIds: string[];
  refusedIds: string[];
  /** The questionnaire's session that the order was made in. */
  sessionId: string;
  /** Opens the review form to whoever has the link. */
  hash: string;
};

export const anOrder = (fields?: Partial<Order>): Order => {
  const id = fields?.id ?? '812';
  return {
    id,
    customerId: '42',
    title: 'Заменить смеситель на кухне',
    date: '2026-03-14',
    status: 10,
    statusText: 'Ждём предложений',
    isPublished: true,
    views: 24,
    unread: 3,
    repliedIds: ['1001', '1002', '1003', '1004'],
    appointedId: null,
    chosenIds: [],
    refusedIds: [],
    sessionId: `session-${id}`,
    hash: createHash('md5').update(`order ${id}`).digest('hex'),
    ...fields,
  };
};

/** One that waits, one to review, one reviewed and one cancelled. */
export const makeOrders = (): Order[] => [
  anOrder(),
  anOrder({
    id: '798',
    title: 'Устранить протечку в ванной',
    date: '2026-02-02',
    status: 40,
    statusText: 'Заказ выполнен',
    unread: 0,
    appointedId: '1001',
    chosenIds: ['1001'],
  }),
  anOrder({
    id: '640',
    title: 'Уборка квартиры',
    date: '2025-11-20',
    status: 60,
    statusText: 'Заказ выполнен',
    unread: 0,
    repliedIds: ['1002'],
    appointedId: '1002',
    chosenIds: ['1002'],
  }),
  anOrder({
    id: '512',
    title: 'Репетитор по математике',
    date: '2025-05-03',
    status: 90,
    statusText: 'Заказ отменён',
    isPublished: false,
    unread: 0,
    repliedIds: [],
  }),
];
