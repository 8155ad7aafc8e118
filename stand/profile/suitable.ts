import { servicesOf, type Specialist } from './specialists';

/** Who can answer now and is known to be good comes first. */
const worth = ({ isOnline, isVerified, praise, reviewsCount }: Specialist) =>
  Number(isOnline) +
  Number(isVerified) +
  2 * Number(praise >= 90) +
  Math.min(4, Math.floor(reviewsCount / 25));

type Wanted = {
  cityId: string;
  /** One of them is enough; without any, every specialist will do. */
  serviceIds: (string | number)[];
  /** Leaves out companies. */
  isPerson?: boolean;
};

/** Whoever can do the work for people of a city, the best first. */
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
