import { chance, pick } from '../chance';
import { dayOf, daysAgo } from '../dates';
import type { Upload } from '../files/files';
import type { Order } from '../order/orders';
import { nameOf } from '../profile/people';
import { daysOnService, servicesOf, type Specialist } from '../profile/specialists';
import { trades } from '../profile/trades';
import { replyOf, textOf } from './reviewTexts';

/** A client's review of a specialist. Without a text, it is just a rating. */
export type Review = {
  id: string;
  profileId: string;
  orderId: string | null;
  author: string;
  mark: string;
  text: string;
  price: number | null;
  /** 5 means published. Others are still being processed. */
  status: number;
  serviceId: string | null;
  otherServiceId: string | null;
  received: string;
  reply?: string;
  files: Upload[];
  /** When it was sent for the first time and again, in milliseconds. */
  sentAt?: number[];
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
  otherServiceId: null,
  received: '2025-11-14',
  files: [],
  ...fields,
});

/** The customer's review of the specialist who completed the order. */
export const reviewFor = ({ appointedId, id }: Order, writtenAt: number): Review[] =>
  appointedId
    ? [
        aReview({
          id: `order-${id}`,
          profileId: appointedId,
          orderId: id,
          author: 'Анна',
          mark: '5+',
          received: dayOf(writtenAt),
        }),
      ]
    : [];

/** Ratings and services repeat after this many reviews, so that any one of thousands can be found quickly. */
export const round = 100;

export type Kind = Pick<Review, 'mark' | 'serviceId'>;

const knownKinds = new WeakMap<Specialist, Kind[]>();

/** The ratings and services of a specialist's newest reviews. */
export function kindsOf(specialist: Specialist): Kind[] {
  const known = knownKinds.get(specialist);
  if (known) return known;
  const services = servicesOf(specialist);
  const kinds = Array.from({ length: round }, (_, index) => {
    const luck = (about: string) => chance(specialist.id, about, index);
    const isBest = 100 * luck('praise') < specialist.praise;
    const marks = isBest ? ['5', '5', '5+'] : ['4', '4', '4', '3', '2', '1', '1'];
    return {
      mark: marks[Math.floor(luck('mark') * marks.length)]!,
      serviceId: services[Math.floor(luck('service') ** 2 * services.length)]!.id,
    };
  });
  knownKinds.set(specialist, kinds);
  return kinds;
}

/** How many days ago a review was written. Reviews are spread over the specialist's time on the platform. */
export const daysTo = (specialist: Specialist, index: number) =>
  Math.floor(
    ((index + chance(specialist.id, 'day', index)) * daysOnService(specialist)) / specialist.reviewsCount,
  );

/** The number of items, hours or square metres in a typical order. */
const amounts: Record<string, number> = { услуга: 1, сеанс: 1, смена: 1, поездка: 1, 'м²': 40 };

/** These reviews aren't stored, but generated when read. */
export function reviewAt(
  specialist: Specialist,
  index: number,
  { mark, serviceId }: Kind,
  now: number,
): Review {
  const id = `${specialist.id}-${index + 1}`;
  const luck = (about: string) => chance(id, about);
  const services = servicesOf(specialist);
  const service = services.find((each) => each.id === serviceId)!;
  const other = pick(services, id, 'other');
  const gender = luck('client') < 0.6 ? 'FEMALE' : 'MALE';
  const { name, surname } = nameOf(id, gender);
  const client = { name, gender } as const;
  const isWritten = luck('text') < 0.7;
  const price =
    (service.from ?? service.to ?? 0) * (amounts[service.unit.name] ?? 3) * (1 + luck('price') / 2);
  const { pictures } = trades[specialist.trade];
  return aReview({
    id,
    profileId: specialist.id,
    author: name.includes(' ') || luck('surname') < 0.5 ? name : `${name} ${surname[0]}.`,
    mark,
    text: isWritten ? textOf(index, mark, specialist, client) : '',
    price: (luck('price is told') < 0.4 && 100 * Math.round(price / 100)) || null,
    serviceId,
    otherServiceId: other !== service && luck('other') < 0.2 ? other.id : null,
    received: daysAgo(daysTo(specialist, index), now),
    reply:
      luck('reply') < (mark.startsWith('5') ? 0.15 : 0.6)
        ? replyOf(index, mark, specialist, client)
        : undefined,
    files: Array.from({ length: Math.floor(Math.max(0, luck('photos') - 0.85) * 60) }, (_, photo) => ({
      id: `${id}-${photo}`,
      path: `/pictures/works/${pictures[photo % pictures.length]}.png?n=${index + photo}`,
    })),
  });
}
