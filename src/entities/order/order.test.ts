import { expect, it } from 'vitest';
import { getPrigStatusText, selectMachineryItemsMap, selectMachineryStatus } from './machinery';
import {
  isChosenScenario,
  orderOncePublishedSelector,
  type OrderScreenInfo,
  type RawOrder,
  selectOrderScreenInfo,
} from './order';
import { OMC_MOCK_FOR_HIDDEN_STATUS, orderInfoMock } from './orderSamples';
import { applyUpdate, type OrderUpdate } from './orderUpdate';

const [sample] = orderInfoMock.orders;
const anAnswer = (fields?: Partial<RawOrder>) => ({ orders: [{ ...sample, ...fields }] });

it('makes the answer a record of our own', () => {
  expect(selectOrderScreenInfo(anAnswer())).toEqual({
    _id: '812',
    orderTitle: 'Заменить смеситель на кухне',
    status: '10',
    projectId: 'plumbing',
    gityId: 'msk',
    statusDescription: 'Ждём предложений',
    isOtznm: false,
    wizardSession: 'session-812',
    authReviewLink: null,
    region: 'Москва',
    pservicesIds: ['22100'],
    executionAddress: sample.executionAddress,
    isTermAssumed: true,
    executionDateAndTime: { dateTimestamp: 1_773_608_400_000, time: '12:00' },
    canEdit: false,
    canCancel: true,
    toggleBo: { isPublished: true, canChangeToBo: true },
    appointedProfile: {
      ...sample.appointedPrep?.profile,
      avatar: 'https://cdn.example/1001.jpg',
      isOnline: true,
      isBanned: false,
      rank: '4,9',
      phone: '79161111111',
    },
    chosen: [],
    isBoostedRecently: false,
    hasReview: false,
  });
});

const { executionAddress, appointedPrep } = sample;
it.each<[Partial<RawOrder>, Partial<Record<keyof OrderScreenInfo, unknown>>]>([
  [
    { executionAddress: { ...executionAddress!, coords: { lat: 55.8, lon: 0 } } },
    { executionAddress: { coords: null } },
  ],
  [{ executionAddress: null }, { executionAddress: null }],
  [{ commonService: { isTermAssumed: false, name: null } }, { isTermAssumed: null }],
  [
    { executionDateAndTime: { date: { timestampMs: '5000' }, time: null } },
    { executionDateAndTime: { dateTimestamp: 5000, time: null } },
  ],
  [
    { executionDateAndTime: { date: { timestampMs: '' }, time: { short: '12:00' } } },
    { executionDateAndTime: null },
  ],
  [
    { appointedPrep: { ...appointedPrep!, profile: { ...appointedPrep!.profile!, _id: '' } } },
    { appointedProfile: null },
  ],
  [{ appointedPrep: { ...appointedPrep!, contacts: null } }, { appointedProfile: { phone: null } }],
  [{ pservices: [{ _id: '5' }, null, { _id: '' }, { _id: '7' }] }, { pservicesIds: ['5', '7'] }],
  [
    { pservices: null, city: null },
    { pservicesIds: [], gityId: undefined },
  ],
  [{ processingDescriptionBlock: null }, { toggleBo: { isPublished: false, canChangeToBo: false } }],
])('reads %j', (fields, expected) => {
  expect(selectOrderScreenInfo(anAnswer(fields))).toMatchObject(expected);
});

it('bears an answer without an order', () => {
  for (const orders of [[], [null], null])
    expect([
      selectOrderScreenInfo({ orders }),
      selectMachineryItemsMap({ orders }),
      selectMachineryStatus({ orders }),
      orderOncePublishedSelector({ orders }),
    ]).toEqual([null, {}, 'PREPARING', false]);
});

it('says what each specialist does with the order', () => {
  expect(selectMachineryItemsMap(anAnswer())['1003']).toMatchObject({
    profileName: 'Ирина П.',
    profileAvatar: 'https://cdn.example/1003.jpg',
    statusText: 'просмотрела',
    profileHasZayavkaForOrder: true,
  });
  expect([getPrigStatusText('sent'), getPrigStatusText('chosen', 'FEMALE')]).toEqual(['получил', undefined]);
});

it.each([
  [null, ['1'], null],
  [false, [], false],
  [false, null, false],
  [false, ['1'], true],
  [true, ['1'], false],
])('published %j and chosen %j: only for the chosen %j', (wasOncePublishedToBo, chosen, expected) => {
  expect(isChosenScenario({ wasOncePublishedToBo, chosen })).toBe(expected);
});

const isHidden = { toggleBO: { isPublished: false } };
it.each<[Omit<OrderUpdate, 'orderId'>, Partial<RawOrder>]>([
  [{}, {}],
  [{ processingDescriptionBlock: null }, {}],
  [
    { processingDescriptionBlock: isHidden },
    { processingDescriptionBlock: { toggleBO: { canChangeToBo: true, isPublished: false } } },
  ],
  [{ status: '', statusDescription: null, appointedPrep: null, machineryItems: null }, {}],
  [
    { status: '20', machineryStatus: 'DONE' },
    { status: '20', machineryStatus: 'DONE' },
  ],
  [
    { appointedPrep: { profile: null, contacts: null } },
    { appointedPrep: { profile: null, contacts: null } },
  ],
  [{ machineryItems: [] }, { machineryItems: [] }],
  [{ orderManagementCenter: null }, { orderManagementCenter: null, managementCenterTime: 5 }],
  [
    { orderManagementCenter: OMC_MOCK_FOR_HIDDEN_STATUS },
    { orderManagementCenter: OMC_MOCK_FOR_HIDDEN_STATUS, managementCenterTime: 5 },
  ],
  [{ orderManagementCenter: undefined }, {}],
])('an update with %j changes %j', (update, changes) => {
  const order: RawOrder = { ...sample };
  applyUpdate(order, { orderId: '812', ...update }, 5);
  expect(order).toEqual({ ...sample, ...changes });
});
