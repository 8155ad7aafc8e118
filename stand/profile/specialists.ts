import { chance, pick } from '../chance';
import { cities } from '../geo/cities';
import { companies, nameOf, type Gender } from './people';
import { trades, type Service, type TradeName, type Way } from './trades';

export type Specialist = {
  id: string;
  /** The displayed name: one or two words for a person, or the full name of a company. */
  name: string;
  /** Some people don't state theirs, and companies have none. */
  surname: string;
  gender: Gender;
  /** The number of the drawn portrait, if there is one. */
  face: number | null;
  trade: TradeName;
  /** Other trades whose services the specialist also offers. */
  sideTrades: TradeName[];
  cityId: string;
  ways: Way[];
  /** Multiplies the trade's usual prices. */
  dearness: number;
  /** Doesn't include reviews by this world's customers. */
  reviewsCount: number;
  /** The percentage of reviews with the highest rating. */
  praise: number;
  isOnline: boolean;
  isVerified: boolean;
  isBanned: boolean;
  /** 0 means that there is nothing to show yet: no photos, documents or experience. */
  experienceYears: number;
  /** The number of sentences in the specialist's description. */
  sentences: number;
};

export const aSpecialist = (fields?: Partial<Specialist>): Specialist => ({
  id: '1001',
  name: 'Сергей Павлович',
  surname: 'Орлов',
  gender: 'MALE',
  face: 2,
  trade: 'plumber',
  sideTrades: [],
  cityId: 'msk',
  ways: ['LEAVE'],
  dearness: 1,
  reviewsCount: 128,
  praise: 95,
  isOnline: true,
  isVerified: true,
  isBanned: false,
  experienceYears: 14,
  sentences: 2,
  ...fields,
});

const tradeNames = Object.keys(trades) as TradeName[];
const cityIds = ['msk', 'spb', 'ekb', 'kzn', 'nsk', 'hmk', 'mnsk', 'ala'];

/** The number determines everything about a specialist. */
function somebody(number: number): Specialist {
  const id = `${number}`;
  const luck = (about: string) => chance(id, about);
  const company = number % 35 === 0 ? companies[(number / 35) % companies.length] : undefined;
  const trade = company?.[0] ?? tradeNames[Math.floor(luck('trade') ** 1.5 * tradeNames.length)]!;
  const gender = luck('gender') < trades[trade].women ? 'FEMALE' : 'MALE';
  const isFamous = number % 50 === 7;
  const experienceYears = (isFamous ? 15 : 2) + Math.floor(24 * luck('years') ** 2);
  const isPraised = luck('praised') < 0.95;
  return {
    ...(company ? { name: company[1], surname: '', gender: 'ANY' } : { ...nameOf(id, gender), gender }),
    ...(luck('surname') < 0.05 && { surname: '' }),
    id,
    face: luck('photo') < 0.12 ? null : number * 2 + (gender === 'FEMALE' ? 1 : 0),
    trade,
    sideTrades: [],
    cityId: company || luck('city') < 0.5 ? 'msk' : pick(cityIds, id, 'town'),
    ways: trades[trade].ways.filter((way, index) => index === 0 || luck(way) < 0.4),
    dearness: 0.8 + luck('price') ** 2,
    reviewsCount: isFamous
      ? 1000 + Math.floor(4000 * luck('reviews'))
      : Math.floor(25 * experienceYears * Math.max(0, luck('reviews') - 0.15) ** 2),
    praise: Math.round(isPraised ? 100 - 25 * luck('praise') ** 2 : 60 * luck('praise')),
    isOnline: luck('online') < 0.3,
    isVerified: luck('verified') < 0.75,
    isBanned: luck('banned') < 0.03,
    experienceYears,
    sentences: Math.floor(9 * luck('sentences')),
  };
}

const others = Array.from({ length: 446 }, (_, index) => somebody(1005 + index));

/**
 * Specialists in every other city with a million people. They only work there, so that they don't fill the lists
 * elsewhere.
 */
const fromAfar = cities
  .filter(({ id, people }) => people > 1000 && !cityIds.includes(id))
  .flatMap(({ id: cityId }, city) =>
    Array.from({ length: 30 }, (_, index): Specialist => {
      const specialist = somebody(2000 + 30 * city + index);
      return { ...specialist, cityId, ways: specialist.ways.filter((way) => way !== 'REMOTE') };
    }),
  );

/**
 * The first four have memorable names and faces. The last two have unusually much and little data. The rest fill
 * the lists.
 */
export const makeSpecialists = (): Specialist[] => [
  aSpecialist(),
  aSpecialist({
    id: '1002',
    name: 'Марина',
    surname: 'Ким',
    gender: 'FEMALE',
    face: 3,
    reviewsCount: 45,
    praise: 100,
    experienceYears: 9,
    sentences: 6,
  }),
  aSpecialist({
    id: '1003',
    name: 'Тимур',
    surname: 'Назаров',
    face: 4,
    reviewsCount: 73,
    praise: 90,
    isOnline: false,
    experienceYears: 6,
    sentences: 4,
  }),
  aSpecialist({
    id: '1004',
    name: 'Антон',
    surname: 'Власов',
    face: 0,
    reviewsCount: 0,
    isVerified: false,
    experienceYears: 2,
    sentences: 1,
  }),
  ...[...others, ...fromAfar].map((specialist) => ({ ...specialist })),
  aSpecialist({
    id: '1461',
    name: 'Дом быта «Всё умеем»: ремонт, уборка, переезды и компьютеры',
    surname: '',
    gender: 'ANY',
    trade: 'appliances',
    sideTrades: ['computers', 'plumber', 'electrician', 'handyman', 'finisher', 'cleaner', 'mover'],
    ways: ['HOME', 'LEAVE', 'REMOTE'],
    reviewsCount: 320,
    praise: 99,
    experienceYears: 20,
    sentences: 9,
  }),
  aSpecialist({
    id: '1462',
    name: 'Ян',
    surname: '',
    face: null,
    trade: 'dogWalker',
    ways: [],
    reviewsCount: 0,
    isOnline: false,
    isVerified: false,
    experienceYears: 0,
    sentences: 0,
  }),
];

/** The name in lists. If it already has two words, the surname is left out. */
export const shortNameOf = ({ name, surname }: Specialist): string =>
  surname && !name.includes(' ') ? `${name} ${surname[0]}.` : name;

/** Long enough for all reviews, of which there is at most one a day. */
export const daysOnService = ({ id, experienceYears, reviewsCount }: Specialist): number =>
  Math.max(
    1,
    reviewsCount,
    Math.ceil(365 * Math.min(experienceYears, 12) * (0.1 + 0.8 * chance(id, 'joined'))),
  );

export const phoneOf = ({ id }: Specialist) => `+7 900 000-${id.slice(0, 2)}-${id.slice(2)}`;

/** The specialist's services, at their own prices. */
export const servicesOf = ({ id, trade, sideTrades, dearness }: Specialist): Service[] => {
  const own = (price: number | null) => price && 50 * Math.ceil((price * dearness) / 50);
  return [trade, ...sideTrades]
    .flatMap((each) =>
      trades[each].services.filter((service, index) => index < 2 || chance(id, service.id) < 0.7),
    )
    .map((service) => ({ ...service, from: own(service.from), to: own(service.to) }));
};
