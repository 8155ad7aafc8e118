import type { File, Mutation, Price, PriceList, Profile, ProfileGeoGroup, Query } from '../answers.generated';
import { prettyDate } from '../dates';
import { addressOf } from '../files/files';
import { findCity } from '../geo/geoAnswers';
import { places } from '../geo/places';
import { profileReviews } from '../review/reviewAnswers';
import type { Context } from '../world';
import { trades, type Service, type Specialist, type Trade } from './specialists';

const pageSize = 20;
const nodes = <Node>(list: Node[]) => list.map((node) => ({ node }));
const unitOf = ([name, accusative]: Service['unit']) => ({
  id: name,
  name,
  nQuanta: 1,
  nameForms: { accusative },
});

const priceOf = ({ id, name, from, to, unit }: Service): Price => ({
  serviceId: id,
  name,
  from,
  to,
  isRange: to !== undefined,
  currency: { symbol: '₽', shortName: 'руб.' },
  edizm: unitOf(unit),
  service: { _id: id, id, name },
  formats: { filledBySpecialist: false, durations: [], additional: [] },
});
const priceListOf = (services: Service[]): PriceList => ({
  totalCount: services.length,
  prices: services.map((service, index) => ({ inTreeLevel: index > 0 ? 1 : 0, price: priceOf(service) })),
});

const photosOf = ({ picture, services }: Trade, context: Context): File[] =>
  services.map(({ id, name, project }, index) => ({
    id: `${picture}-${index}`,
    url: ({ transform }) => {
      const { width = 600, height = null } = transform ?? {};
      return addressOf(
        `/pictures/works/${picture}.svg?n=${index}&width=${width}&height=${height ?? ''}`,
        context,
      );
    },
    titleSeo: name,
    title: name,
    type: 'image',
    created: prettyDate('2025-10-01'),
    services: [{ _id: id, id, name, project: { _id: project } }],
    tags: 'до;после',
  }));

function geoOf({ placeId }: Specialist): ProfileGeoGroup[] {
  const place = places.find(({ id }) => id === placeId);
  if (!place) return [{ geoType: 'REMOTE', title: 'Работает дистанционно', values: [] }];
  const station = { lines: [{ color: 'd41317' }], coordinates: { lat: 55.735, lon: 37.593 } };
  return [
    {
      geoType: 'DEPARTURE',
      title: 'Выезжает к клиенту',
      values: [
        {
          additional: false,
          values: [
            { __typename: 'ProfileGeoValueMetro', text: place.name, geoplace: station, mmetro: station },
            { __typename: 'ProfileGeoValuePlace', text: 'Вся Москва' },
          ],
        },
      ],
    },
  ];
}

function profileOf(specialist: Specialist, context: Context): Profile {
  const { id, name, surname, gender, rank, reviewsCount, isOnline, isVerified, isBanned } = specialist;
  const trade: Trade = trades[specialist.trade];
  const shortName = name.includes(' ') ? name : `${name} ${surname[0]}.`;
  const photos = photosOf(trade, context);
  const orderFor = ({ orderId }: { orderId: string }) =>
    context.world.orders.find((order) => order.id === orderId);
  const seal = { type: 'verified', text: 'Паспорт проверен', description: 'Мы проверили документы' };
  const trust = { type: 'great', text: 'Хвалят', description: 'Клиенты довольны' };
  return {
    _id: id,
    name: shortName,
    shortName,
    abbreviatedName: shortName,
    fullName: `${name} ${surname}`,
    avatar: addressOf(`/pictures/faces/${specialist.face}.svg`, context),
    phone: `+7 900 000-${id.slice(0, 2)}-${id.slice(2)}`,
    gender,
    model: 'SPECIALIST',
    isBanned,
    isVrf: isVerified,
    averageReviewsRank: rank,
    reviewsCount,
    onlineStatus: isOnline
      ? { status: 'ONLINE', text: 'Онлайн' }
      : { status: 'OFFLINE', text: 'Заходил вчера' },
    badges: isVerified ? [seal] : [{ type: 'unverified', text: 'Паспорт не проверен' }],
    trustBadges: reviewsCount > 50 ? [trust] : [],
    yearsFromRegistration: Math.min(specialist.experienceYears, 8),
    experienceYears: specialist.experienceYears,
    registrationDate: '2018-05-14',
    geoCity: findCity(specialist.cityId),
    geo: geoOf(specialist),
    priceList: ({ type }) => priceListOf(type === 'PREVIEW' ? trade.services.slice(0, 2) : trade.services),
    pservices: trade.services.map((service) => ({
      _id: service.id,
      name: service.name,
      project: { _id: service.project },
    })),
    files: { totalCount: photos.length, edges: nodes(photos) },
    documents: { totalCount: 1, edges: nodes(photos.slice(0, 1)) },
    albums: {
      edges: nodes([
        { _id: id, name: 'Мои работы', preview: photos[0], services: [], filesCount: photos.length },
      ]),
    },
    assembledInfo: [
      { __typename: 'BaseProfileAssembledInfo', type: 'ABOUT', content: trade.about },
      {
        __typename: 'ProfileAssembledInfoWithOiO',
        type: 'OIO',
        oioTable: [
          { title: 'Образование', data: [{ id: '1', title: 'Политехнический колледж', year: '2008' }] },
          { title: 'Опыт', data: [{ id: '2', title: 'Частная практика', year: 'с 2012' }] },
        ],
      },
    ],
    reviews: profileReviews(specialist),
    isChosenForOrder: (args) => orderFor(args)?.chosenIds.includes(id) ?? false,
    isRefusedOrder: (args) => orderFor(args)?.refusedIds.includes(id) ?? false,
    orderRelated: (args) => ({ hasZayavkaForOrder: orderFor(args)?.repliedIds.includes(id) ?? false }),
  };
}

export const findProfiles = (ids: (string | null)[], context: Context): Profile[] =>
  ids.flatMap((id) =>
    context.world.specialists.filter((each) => each.id === id).map((each) => profileOf(each, context)),
  );

export const profileAnswers = {
  profiles: ({ id }, context) => findProfiles(id, context),
  vxf: ({ vxf, wizardInput }, context) => {
    const { p: page, pservice } = vxf.searchFilter ?? {};
    const asked = [...(pservice ?? []), wizardInput?.pserviceId].filter((id) => typeof id === 'number');
    const fitting = context.world.specialists.filter(
      ({ trade }) =>
        asked.length === 0 || trades[trade].services.some(({ id }) => asked.includes(Number(id))),
    );
    const from = pageSize * ((page ?? 1) - 1);
    return {
      __typename: 'SearchVXF',
      pageType: vxf.pageType,
      profile: ({ id }) => findProfiles([id], context)[0] ?? null,
      profiles: {
        totalCount: fitting.length,
        pageInfo: { hasNextPage: from + pageSize < fitting.length },
        edges: nodes(fitting.slice(from, from + pageSize).map((each) => profileOf(each, context))),
      },
    };
  },
  /** An album has its specialist's number. */
  pfilesByAlbumId: ({ albumId }, context) => {
    const specialist = context.world.specialists.find(({ id }) => id === `${albumId}`);
    return specialist ? { edges: nodes(photosOf(trades[specialist.trade], context)) } : null;
  },
  joinProfileToMsngr: ({ input: { profileId, relValue } }) => ({
    chat: { _id: `chat-${relValue ?? 0}-${profileId}` },
  }),
} satisfies Partial<Query & Mutation>;
