// Sample data for tests: an order as the server sends it, and its management centre in two other states.
import type {
  MachineryItemFragmentFragment,
  OrderByIdQuery,
  OrderManagementCenterFragmentFragment,
} from './api/OrderById.generated';

const aMachineryItem = (id: string, name: string, status: string): MachineryItemFragmentFragment => ({
  status,
  statusChangeTime: 1_773_480_000,
  hasInvitationFromVeer: true,
  profile: {
    _id: id,
    gender: 'FEMALE',
    abbreviatedName: `${name} П.`,
    shortName: name,
    averageReviewsRank: '4,9',
    reviewsCount: 128,
    avatar: `//cdn.example/${id}.jpg`,
    isChosenForOrder: false,
    isRefusedOrder: false,
    orderRelated: { hasZayavkaForOrder: status === 'viewed' },
    onlineStatus: { status: 'ONLINE', text: 'в сети' },
    isVrf: true,
    isBanned: false,
  },
});

const aManagementCenter = (
  title: string,
  iconType: string,
  actions: OrderManagementCenterFragmentFragment['actions'],
): OrderManagementCenterFragmentFragment => ({
  smallCard: {
    type: 'DEFAULT',
    iconType,
    description: '2 просмотра',
    containerType: null,
    status: title,
    statusDescription: null,
    statusDescriptionType: 'VIEWS',
    showDurationType: null,
  },
  adviceReason: null,
  adviceType: null,
  adviceId: null,
  cards: [{ type: 'DEFAULT', title, iconType, description: null }],
  actions,
});

/** Offers to show the order again. */
export const OMC_MOCK_FOR_HIDDEN_STATUS = aManagementCenter('Заказ скрыт', 'EYE_CLOSED', [
  { type: 'PUBLICATE_TO_BO', viewType: 'NORMAL' },
  { type: 'CANCEL_ORDER' },
]);

/** The order was boosted, and can be boosted again in an hour. */
export const OMC_MOCK_WITH_DISABLED_BOOST = aManagementCenter('Заказ выделен', 'LIGHTNING', [
  { type: 'BOOST_ORDER', enabled: false, disableDuration: 3600 },
  { type: 'HIDE_FROM_BO' },
  { type: 'CANCEL_ORDER' },
]);

type FetchedOrder = NonNullable<NonNullable<OrderByIdQuery['orders']>[number]>;

const order: FetchedOrder = {
  _id: '812',
  date: '2026-03-14',
  orderTitle: 'Заменить смеситель на кухне',
  isBoostedRecently: null,
  isRefusedByCurrentUser: false,
  viewsInBackoffice: 2,
  status: '10',
  isOtznm: false,
  name: 'Заменить смеситель на кухне',
  region: 'Москва',
  statusDescription: 'Ждём предложений',
  hasReview: false,
  wasOncePublishedToBo: true,
  commonService: { isTermAssumed: true, name: 'Сантехника' },
  executionAddress: {
    address: 'Лесная ул., 7',
    addressFull: 'Россия, Москва, Лесная ул., 7',
    coords: { lat: 55.7795, lon: 37.593 },
  },
  executionDateAndTime: { date: { timestampMs: '1773608400000' }, time: { short: '12:00' } },
  initialPservice: { _id: '22100', project: { _id: 'repair' } },
  pservices: [{ _id: '22100' }],
  city: { gityId: 'msk', project: { _id: 'plumbing' } },
  authReviewLink: null,
  appointedPrep: {
    profile: {
      _id: '1001',
      name: 'Сергей Павлович',
      shortName: 'Сергей',
      gender: 'MALE',
      phone: '79160000000',
      onlineStatus: { status: 'ONLINE', text: 'в сети' },
      isBanned: null,
      isVrf: true,
      avatar: '//cdn.example/1001.jpg',
      averageReviewsRank: '4,9',
      reviewsCount: 128,
    },
    contacts: { phone: '79161111111' },
  },
  chosen: [],
  canCancel: true,
  processingDescriptionBlock: { toggleBO: { canChangeToBo: true, isPublished: true } },
  canEditOrder: null,
  machineryItems: [
    aMachineryItem('1002', 'Ольга', 'sent'),
    aMachineryItem('1003', 'Ирина', 'viewed'),
    aMachineryItem('1004', 'Нина', 'sent'),
  ],
  machineryStatus: 'READY',
  wizardSession: 'session-812',
  orderManagementCenter: OMC_MOCK_WITH_DISABLED_BOOST,
};

export const orderInfoMock: { orders: [FetchedOrder] } = { orders: [order] };
