import type {
  IMainVoverOBlock,
  MainVoverOTilesBlock,
  Mutation,
  Query,
  VoverOOrdersCardEdge,
} from '../answers.generated';
import { signedIn } from '../client/clientAnswers';
import { changeOrder } from '../order/changeOrder';
import { findOwn, orderOf } from '../order/orderAnswers';
import { canBeArchived, chosenFor } from '../order/orders';
import { findProfiles } from '../profile/profileAnswers';
import { popularIds } from '../search/search';
import { draftsOf } from '../wizard/sessions';
import type { Context } from '../world';
import { catalogueFor, interpretAddress, recommend } from './catalogue';

/** What short links lead to, keyed by the part after the host. */
const shortLinks: Record<string, string> = {
  specialist: 'rarazavi://specialist?specialistId=1001',
  order: 'rarazavi://chatlistForOrder?orderId=812',
  cleaning: 'rarazavi://createOrder?pserviceId=31000',
};

/** Drafts and orders that aren't archived, newest first. */
function cardsOf(context: Context): VoverOOrdersCardEdge[] {
  const { world, customer } = context;
  const orders = world.orders
    .filter(({ customerId, isArchived }) => customerId === customer?.id && !isArchived)
    .map((order) => {
      const [specialist] = findProfiles(chosenFor(order), context);
      const card = { kind: 'ORDER', title: order.title, order: orderOf(order, context) };
      const node = specialist
        ? { __typename: 'VoverOOrdersCardWithSpecialist' as const, ...card, specialist }
        : { __typename: 'VoverOOrdersCardOrder' as const, ...card };
      return { at: order.madeAt, cursor: order.id, node };
    });
  const drafts = draftsOf(context).map((session) => {
    const { id, questionnaire, title } = session;
    const card = { kind: 'DRAFT', title, sessionId: id, pserviceId: questionnaire.serviceId };
    return {
      at: session.begunAt,
      cursor: session.id,
      node: { __typename: 'VoverOOrdersCardDraft' as const, ...card },
    };
  });
  return [...orders, ...drafts]
    .toSorted((one, other) => other.at - one.at)
    .map(({ cursor, node }) => ({ cursor, node }));
}

const tilesFor = ({ origin }: Context): MainVoverOTilesBlock => {
  const picture = (name: string) => `${origin}/pictures/tiles/${name}.svg`;
  return {
    __typename: 'MainVoverOTilesBlock',
    kind: 'TILES',
    index: 'tiles',
    tiles: [
      {
        __typename: 'MainVoverOTilesCardWithMarkdown',
        id: 'HOW_VELTO_WORKS',
        title: 'Как это работает',
        template: 'SMALL_CARD_DEFAULT',
        image: picture('howItWorks'),
        // The app opens this text together with those of the other tiles.
        contentMarkdown: `# Как это работает

Расскажите, что нужно сделать, и специалисты сами напишут вам. Для вас это бесплатно.

- Сравните цены и отзывы, спросите о деталях в чате.
- Выберите того, кто вам подходит.
- Когда всё будет готово, оставьте отзыв.`,
      },
      {
        __typename: 'MainVoverOTilesCardWithMarkdown',
        id: 'SAFETY',
        title: 'Безопасно',
        template: 'SMALL_CARD_DEFAULT',
        image: picture('safe'),
        contentMarkdown: `# Безопасно

Номер телефона видит только тот, кого вы выбрали.

- Пишите в чате: так у вас останется всё, о чём договорились.
- Платите после работы, когда всё проверите.
- Если что-то пошло не так, напишите в поддержку.`,
      },
      {
        __typename: 'MainVoverOTilesCardWithMarkdown',
        id: 'CHECKED',
        title: 'Проверяем специалистов',
        description: 'Смотрим документы, отзывы и опыт, прежде чем показать вам анкету',
        template: 'WIDE_CARD_DEFAULT',
        image: picture('checked'),
        contentMarkdown: `# Проверяем специалистов

Сверяем паспорт с человеком, читаем дипломы и спрашиваем прежних клиентов. Об этом говорят значки в профиле.`,
      },
    ],
  };
};

/** Customers with orders see these first, and others see a welcome. Services need specialists in the city. */
function blocksFor(cityId: string, context: Context): IMainVoverOBlock[] {
  const { world, customer } = context;
  const cards = cardsOf(context);
  const finished = world.orders.filter(
    ({ customerId, status }) => customerId === customer?.id && status >= 40,
  );
  const blocks: IMainVoverOBlock[] = [
    cards.length > 0
      ? {
          __typename: 'MainVoverOOrdersBlock',
          kind: 'ORDERS',
          index: 'orders',
          orders: ({ first }) => ({ edges: cards.slice(0, first ?? undefined) }),
        }
      : {
          __typename: 'MainVoverOWelcomeBlock',
          kind: 'WELCOME',
          index: 'welcome',
          title: 'Велто найдёт специалиста для любого дела',
        },
  ];
  if (customer?.isFromFormerApp)
    blocks.push(
      { __typename: 'MainVoverOWhatsNewBlock', kind: 'WHATS_NEW', index: 'news' },
      {
        __typename: 'MainVoverOBackToZozBlock',
        kind: 'BACK_TO_ZOZ',
        index: 'former-app',
        title: 'Вернуться в прежнее приложение',
        description: 'Если привыкли к нему',
      },
    );
  const tiles = tilesFor(context);
  if (!world.specialists.some((each) => each.cityId === cityId)) return [...blocks, tiles];
  const popular = { title: 'Часто заказывают рядом', index: 'popular', serviceIds: popularIds };
  blocks.push(recommend(popular, cityId, context));
  if (finished.length > 0) {
    const serviceIds = [...new Set(finished.map(({ serviceId }) => serviceId))];
    const again = { title: 'Заказать ещё раз', index: 'again', serviceIds };
    blocks.push(recommend(again, cityId, context));
  }
  return [...blocks, catalogueFor(cityId, context), tiles];
}

/** Archives or restores all the orders, or none if this isn't allowed for one of them. */
function archive(orderIds: string[], isArchived: boolean, context: Context) {
  signedIn(context);
  const orders = findOwn(orderIds, context);
  const isAllowed = orders.length === orderIds.length && (!isArchived || orders.every(canBeArchived));
  if (isAllowed) for (const { id } of orders) changeOrder(context.world, { id, isArchived });
  return { success: isAllowed };
}

export const mainAnswers = {
  mainVoverO: ({ geoCityId }, context) => ({
    blocks: ({ acceptedKinds }) =>
      blocksFor(geoCityId, context).filter(
        ({ kind }) => acceptedKinds?.some((accepted) => accepted === kind) ?? true,
      ),
  }),
  addOrderToArchive: ({ input }, context) => archive(input.orderIds, true, context),
  removeOrderFromArchive: ({ input }, context) => archive(input.orderIds, false, context),
  getDeeplink: ({ hash }) => ({ deeplink: shortLinks[hash] }),
  filterSet: ({ url }) => interpretAddress(url ?? ''),
} satisfies Partial<Query & Mutation>;
