export type Service = {
  id: string;
  name: string;
  project: string;
  from: number;
  to?: number;
  /** What the price is for: the unit's name, and its accusative after "за". */
  unit: [string, string];
};
export type Trade = { about: string; picture: 'tap' | 'pipe' | 'clean' | 'book'; services: Service[] };

const piece: [string, string] = ['услуга', 'услугу'];
const hour: [string, string] = ['час', 'час'];

export const trades = {
  plumber: {
    about: 'Сантехник с опытом. Меняю смесители, чищу трубы, после работы убираю за собой.',
    picture: 'tap',
    services: [
      { id: '22100', name: 'Замена смесителя', project: 'remont', from: 1800, unit: piece },
      { id: '22101', name: 'Устранение протечки', project: 'remont', from: 1200, unit: piece },
      { id: '22102', name: 'Чистка труб', project: 'remont', from: 1500, to: 4000, unit: piece },
    ],
  },
  cleaner: {
    about: 'Убираю квартиры и дома. Приезжаю со своими средствами, ничего не забываю.',
    picture: 'clean',
    services: [
      { id: '31000', name: 'Уборка квартиры', project: 'hozyaistvo', from: 2500, unit: piece },
      { id: '31001', name: 'Мытьё окон', project: 'hozyaistvo', from: 400, unit: ['окно', 'окно'] },
    ],
  },
  teacher: {
    about: 'Объясняю спокойно и понятно. Готовлю к экзаменам и просто помогаю полюбить предмет.',
    picture: 'book',
    services: [
      { id: '40100', name: 'Математика', project: 'repetitor', from: 1500, to: 2500, unit: hour },
      { id: '40101', name: 'Английский язык', project: 'repetitor', from: 1800, unit: hour },
    ],
  },
} satisfies Record<string, Trade>;

export type Specialist = {
  id: string;
  /** As it is shown: one or two words. */
  name: string;
  surname: string;
  gender: 'MALE' | 'FEMALE';
  /** Number of the drawn portrait. */
  face: number;
  trade: keyof typeof trades;
  cityId: string;
  placeId: string | null;
  /** With a comma; empty when nobody has reviewed yet. */
  rank: string;
  reviewsCount: number;
  isOnline: boolean;
  isVerified: boolean;
  isBanned: boolean;
  experienceYears: number;
};

export const aSpecialist = (fields?: Partial<Specialist>): Specialist => ({
  id: '1001',
  name: 'Сергей Павлович',
  surname: 'Орлов',
  gender: 'MALE',
  face: 2,
  trade: 'plumber',
  cityId: 'msk',
  placeId: '15',
  rank: '4,9',
  reviewsCount: 128,
  isOnline: true,
  isVerified: true,
  isBanned: false,
  experienceYears: 14,
  ...fields,
});

const others: [string, string, Specialist['gender'], number][] = [
  ['Илья', 'Громов', 'MALE', 0],
  ['Ольга', 'Белова', 'FEMALE', 1],
  ['Борис', 'Седов', 'MALE', 2],
  ['Дарья', 'Лунина', 'FEMALE', 3],
  ['Руслан', 'Ахметов', 'MALE', 4],
  ['Вера', 'Зимина', 'FEMALE', 5],
];
const otherTrades = ['plumber', 'cleaner', 'teacher'] as const;

/** The first four have names and faces to remember; the rest fill the lists. */
export const makeSpecialists = (): Specialist[] => [
  aSpecialist(),
  aSpecialist({
    id: '1002',
    name: 'Марина',
    surname: 'Ким',
    gender: 'FEMALE',
    face: 3,
    rank: '5,0',
    reviewsCount: 46,
  }),
  aSpecialist({
    id: '1003',
    name: 'Тимур',
    surname: 'Назаров',
    face: 4,
    rank: '4,8',
    reviewsCount: 73,
    isOnline: false,
  }),
  aSpecialist({
    id: '1004',
    name: 'Антон',
    surname: 'Власов',
    face: 0,
    rank: '',
    reviewsCount: 0,
    isVerified: false,
  }),
  ...Array.from({ length: 42 }, (_, index) => {
    const [name, surname, gender, face] = others[index % others.length]!;
    return aSpecialist({
      id: `${1005 + index}`,
      name,
      surname,
      gender,
      face,
      trade: otherTrades[index % 3]!,
      placeId: index % 2 ? '16' : null,
      rank: `4,${9 - (index % 5)}`,
      reviewsCount: 60 - index,
      isOnline: index % 3 === 0,
      isVerified: index % 4 > 0,
      experienceYears: 3 + (index % 12),
    });
  }),
];
