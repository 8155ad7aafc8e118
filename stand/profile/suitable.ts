import { servicesOf, type Specialist } from './specialists';

/** Specialists who are online and highly rated come first. */
const worth = ({ isOnline, isVerified, praise, reviewsCount }: Specialist) =>
  Number(isOnline) +
  Number(isVerified) +
  2 * Number(praise >= 90) +
  Math.min(4, Math.floor(reviewsCount / 25));

type Wanted = {
  cityId: string;
  /** Specialists need to offer at least one of these. If the list is empty, all match. */
  serviceIds: (string | number)[];
  /** Excludes companies. */
  isPerson?: boolean;
};

/** Specialists who can do the job for customers in a city, best first. */
export function findSuitable(
  specialists: Specialist[],
  { cityId, serviceIds, isPerson }: Wanted,
): Specialist[] {
  const wanted = new Set(serviceIds.map(String));
  return specialists
    .filter(
      (each) =>
        !each.isBanned &&
        (each.cityId === cityId || each.ways.includes('REMOTE')) &&
        !(isPerson && each.gender === 'ANY') &&
        (wanted.size === 0 || servicesOf(each).some(({ id }) => wanted.has(id))),
    )
    .toSorted((one, other) => worth(other) - worth(one));
}
