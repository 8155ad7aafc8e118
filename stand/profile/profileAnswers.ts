import type { File, PriceList, Profile, ProfileBadge, Query } from '../answers.generated';
import { chance, pick } from '../chance';
import { haveExchangedContacts } from '../chat/chats';
import { daysAgo } from '../dates';
import { addressOf } from '../files/files';
import { findCity } from '../geo/geoAnswers';
import { chosenFor } from '../order/orders';
import { marksOf, profileReviews } from '../review/reviewAnswers';
import { fitsFilters } from '../wizard/listingFilters';
import type { Context } from '../world';
import { careerOf } from './career';
import { geoOf } from './geo';
import { albumsOf, documentsOf, photosOf } from './media';
import { inForm } from './people';
import { daysOnService, phoneOf, servicesOf, shortNameOf, type Specialist } from './specialists';
import { aboutOf } from './stories';
import { findSuitable } from './suitable';
import { trades, type Service } from './trades';

const pageSize = 20;
const nodes = <Node>(list: Node[]) => list.map((node) => ({ node }));
const filesOf = (files: File[], first?: number | null) => ({
  totalCount: files.length,
  edges: nodes(files.slice(0, first ?? undefined)),
});

const priceListOf = (services: Service[]): PriceList => ({
  totalCount: services.length,
  prices: services.map(({ id, name, from, to, unit }, index) => ({
    inTreeLevel: index > 0 ? 1 : 0,
    price: {
      serviceId: id,
      name,
      from,
      to,
      isRange: from !== null && to !== null,
      currency: { symbol: '₽', shortName: 'руб.' },
      // A negotiable price isn't for any unit.
      edizm:
        from === null && to === null
          ? null
          : { id: unit.name, name: unit.name, nQuanta: 1, nameForms: { accusative: unit.accusative } },
      service: { _id: id, id, name },
      formats: { filledBySpecialist: false, durations: [], additional: [] },
    },
  })),
});

const seenToday = ['Был{|а|и} 10 минут назад', 'Заходил{|а|и} час назад', 'Был{|а|и} сегодня утром'];
const lastSeen = [
  ...seenToday,
  'Заходил{|а|и} вчера',
  'Был{|а|и} 3 дня назад',
  'Заходил{|а|и} больше недели назад',
];

const badges = {
  verified: { text: 'Паспорт проверен', description: 'Мы сверили паспорт с человеком' },
  unverified: { text: 'Паспорт не проверен', description: 'Попросите показать паспорт при встрече' },
  certification: { text: 'Реквизиты проверены', description: 'Компания есть в государственном реестре' },
  uncertified: { text: 'Реквизиты не проверены', description: 'Попросите договор до начала работ' },
  guarantee: { text: 'Даёт гарантию', description: 'Исправит недостатки бесплатно' },
  contract: { text: 'Есть договор', description: 'Работает по договору' },
};

function badgesOf({ id, gender, isVerified }: Specialist): ProfileBadge[] {
  const [good, bad] =
    gender === 'ANY' ? (['certification', 'uncertified'] as const) : (['verified', 'unverified'] as const);
  const types: (keyof typeof badges)[] = [isVerified ? good : bad];
  if (chance(id, 'guarantee') < 0.3) types.push('guarantee');
  if (chance(id, 'contract') < 0.2) types.push('contract');
  return types.map((type) => ({ type, ...badges[type] }));
}

export function avatarOf({ face, gender, trade }: Specialist, context: Context) {
  if (gender === 'ANY')
    return addressOf(`/pictures/works/${trades[trade].pictures[0]}.png?width=240&height=320`, context);
  return face === null ? null : addressOf(`/pictures/faces/${face}.png`, context);
}

/**
 * Long lists only need a few of these fields, so the expensive ones are functions. In a short price list, the
 * requested services come first.
 */
function profileOf(specialist: Specialist, context: Context, asked: number[] = []): Profile {
  const { id, name, surname, gender, isOnline, isVerified, isBanned, experienceYears } = specialist;
  const services = servicesOf(specialist);
  const isAsked = (service: Service) => asked.includes(Number(service.id));
  const preview = [...services.filter(isAsked), ...services.filter((each) => !isAsked(each))].slice(0, 2);
  const shortName = shortNameOf(specialist);
  const { count, average } = marksOf(specialist, context.world);
  const days = daysOnService(specialist);
  const now = context.world.clock.now();
  const orderFor = ({ orderId }: { orderId: string }) =>
    context.world.orders.find((order) => order.id === orderId);
  return {
    _id: id,
    name: shortName,
    shortName,
    abbreviatedName: shortName,
    fullName: `${name} ${surname}`.trim(),
    avatar: avatarOf(specialist, context),
    phone: phoneOf(specialist),
    phoneAfterExchangeOfContacts(args) {
      const order = orderFor(args);
      const isOwn = order && order.customerId === context.customer?.id;
      return isOwn && haveExchangedContacts(order, id, context.world.chats) ? phoneOf(specialist) : null;
    },
    gender,
    model: gender === 'ANY' ? 'COMPANY' : 'SPECIALIST',
    isBanned,
    isVrf: isVerified,
    averageReviewsRank: count ? average.toFixed(1).replace('.', ',') : '',
    rank: count ? Number(average.toFixed(1)) : null,
    reviewsCount: count,
    onlineStatus: isOnline
      ? { status: 'ONLINE', text: 'Онлайн' }
      : { status: 'OFFLINE', text: inForm(pick(days > 1 ? lastSeen : seenToday, id, 'seen'), gender) },
    badges: () => badgesOf(specialist),
    trustBadges:
      count > 50 && average >= 4.75
        ? [{ type: 'great', text: 'Хвалят', description: 'Почти все клиенты довольны' }]
        : [],
    yearsFromRegistration: Math.floor(days / 365),
    experienceYears,
    registrationDate: daysAgo(days, now),
    geoCity: () => findCity(specialist.cityId),
    geo: () => geoOf(specialist),
    priceList: ({ type }) => priceListOf(type === 'PREVIEW' ? preview : services),
    pservices: () =>
      services.map((service) => ({
        _id: service.id,
        name: service.name,
        project: { _id: service.project },
      })),
    files: ({ first }) => filesOf(photosOf(specialist, now), first),
    documents: ({ first }) => filesOf(documentsOf(specialist, now), first),
    albums: () => ({ edges: nodes(albumsOf(specialist, now)) }),
    assembledInfo: () => [
      { __typename: 'BaseProfileAssembledInfo', type: 'ABOUT', content: aboutOf(specialist) },
      { __typename: 'ProfileAssembledInfoWithOiO', type: 'OIO', oioTable: careerOf(specialist, now) },
    ],
    reviews: profileReviews(specialist),
    isChosenForOrder: (args) => chosenFor(orderFor(args)).includes(id),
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
  vxf: (
    { seamlessOrderId, wizardSessionId, vxf: { pageType, geoCityId, searchFilter }, wizardInput },
    context,
  ) => {
    const { p: page, pservice, model } = searchFilter ?? {};
    const asked = [...(pservice ?? []), wizardInput?.pserviceId].filter((id) => typeof id === 'number');
    const order = context.world.orders.find(({ id }) => id === `${seamlessOrderId}`);
    return {
      __typename: 'SearchVXF',
      pageType,
      profile: ({ id }) => findProfiles([id], context)[0] ?? null,
      profiles: () => {
        const fitting = findSuitable(context.world.specialists, {
          cityId: geoCityId,
          serviceIds: asked,
          isPerson: model === 'provider.specialist',
        })
          .filter(fitsFilters(context.world, wizardSessionId, geoCityId))
          .slice(0, order?.suitableCount ?? undefined);
        const from = pageSize * ((page ?? 1) - 1);
        return {
          totalCount: fitting.length,
          pageInfo: { hasNextPage: from + pageSize < fitting.length },
          edges: nodes(fitting.slice(from, from + pageSize).map((each) => profileOf(each, context, asked))),
        };
      },
    };
  },
  pfilesByAlbumId: ({ albumId }, { world }) => {
    const album = world.specialists
      .filter(({ id }) => `${albumId}`.startsWith(id))
      .flatMap((each) => albumsOf(each, world.clock.now()))
      .find(({ _id }) => _id === `${albumId}`);
    return album ? filesOf(album.photos) : null;
  },
} satisfies Partial<Query>;
