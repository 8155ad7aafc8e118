import { daysSince } from '../dates';
import { daysOnService, type Specialist } from '../profile/specialists';
import type { World } from '../world';
import { daysTo, kindsOf, reviewAt, round, type Kind, type Review } from './reviews';

type Fits = (kind: Kind) => boolean;
/** A list of reviews that are only generated when read. */
type Shelf = { count: number; at: (position: number) => Review };

const isPublished = ({ status }: Review) => [-4, 5, 10].includes(status);

function countNewer(specialist: Specialist, date: string, now: number): number {
  const days = daysSince(date, now);
  const index = Math.floor((days * specialist.reviewsCount) / daysOnService(specialist));
  return Math.min(specialist.reviewsCount, daysTo(specialist, index) < days ? index + 1 : index);
}

/**
 * Finds all matching reviews of a specialist, newest first. Those by this world's customers are mixed in with the
 * generated ones.
 */
export function allReviews(specialist: Specialist, { clock, reviews }: World): (fits: Fits) => Shelf {
  const now = clock.now();
  const kinds = kindsOf(specialist);
  const sent = reviews
    .filter((review) => review.profileId === specialist.id && isPublished(review))
    .toSorted((one, other) => other.received.localeCompare(one.received));
  return (fits) => {
    const places = kinds.flatMap((kind, place) => (fits(kind) ? [place] : []));
    const countMade = (total: number) =>
      places.reduce((sum, place) => sum + Math.max(0, Math.ceil((total - place) / round)), 0);
    const own = sent.filter(fits).map((review, index) => ({
      review,
      place: index + countMade(countNewer(specialist, review.received, now)),
    }));
    return {
      count: own.length + countMade(specialist.reviewsCount),
      at(position) {
        const here = own.find(({ place }) => place === position);
        if (here) return here.review;
        const made = position - own.filter(({ place }) => place < position).length;
        const index = Math.floor(made / places.length) * round + places[made % places.length]!;
        return reviewAt(specialist, index, kinds[index % round]!, now);
      },
    };
  };
}

const joinShelves = (shelves: Shelf[]): Shelf => ({
  count: shelves.reduce((sum, { count }) => sum + count, 0),
  at(position) {
    const [shelf, ...rest] = shelves;
    if (!shelf) throw new RangeError('No such review');
    return position < shelf.count ? shelf.at(position) : joinShelves(rest).at(position - shelf.count);
  },
});

const marks = ['5+', '5', '4', '3', '2', '1'];

/** Within each rating or service, the newest reviews come first. */
export function sortReviews(
  find: (fits: Fits) => Shelf,
  serviceIds: string[],
  { by, order }: { by: string; order: string },
): Shelf {
  const isUp = order === 'ASC';
  const inGroups = (key: keyof Kind, values: (string | null)[]) =>
    joinShelves((isUp ? values.toReversed() : values).map((value) => find((kind) => kind[key] === value)));
  if (by === 'MARK') return inGroups('mark', marks);
  if (by === 'SERVICE') return inGroups('serviceId', [...serviceIds, null]);
  const { count, at } = find(() => true);
  return { count, at: (position) => at(isUp ? count - 1 - position : position) };
}
