import { expect, it } from 'vitest';
import { createHash, getImageIndex } from './image-pattern/imagePattern';
import { orderInfoMock } from './orderSamples';
import {
  getSimpleStatus,
  getTitleForSimpleStatus,
  readSimpleStatus,
  selectSimpleStatus,
} from './simpleStatus';

it.each([
  [0, true, 'orderAtWork'],
  [10, true, 'orderAtWork'],
  [15, false, 'orderHidden'],
  [20, false, 'orderFinished'],
  [60, true, 'orderFinished'],
  [90, true, 'orderCanceled'],
  [undefined, true, 'orderCanceled'],
  ['10' as unknown as number, true, 'orderCanceled'],
])('status %j, published %j: %s', (status, isPublished, expected) => {
  expect(getSimpleStatus(status, isPublished)).toBe(expected);
});

it.each([
  ['0', true, 'orderAtWork'],
  ['10', null, 'orderHidden'],
  ['40', true, 'orderFinished'],
  ['', true, null],
  [null, true, null],
  ['new', true, null],
])('reads the status %j, published %j, as %s', (status, isPublished, expected) => {
  expect(readSimpleStatus(status, isPublished)).toBe(expected);
});

it('finds the status of an order', () => {
  expect(selectSimpleStatus({ orders: [{ ...orderInfoMock.orders[0], status: '40' }] })).toBe(
    'orderFinished',
  );
  expect(selectSimpleStatus({ orders: [] })).toBeNull();
});

it('names the specialist to whom alone a hidden order was offered', () => {
  const offer = { status: 'orderHidden', isChosenScenario: true, statusDescription: 'Заказ скрыт' } as const;
  const chosen = { fullName: 'Сергей Павлович' };
  expect([
    getTitleForSimpleStatus({ ...offer, chosen }),
    getTitleForSimpleStatus({ ...offer, chosen: { fullName: null } }),
    getTitleForSimpleStatus({ ...offer, chosen: { ...chosen, isBanned: true } }),
    getTitleForSimpleStatus({ ...offer, chosen, isChosenScenario: false }),
    getTitleForSimpleStatus({ ...offer, chosen, status: 'orderAtWork' }),
  ]).toEqual(['Сергей Павлович', '', 'Заказ скрыт', 'Заказ скрыт', 'Заказ скрыт']);
});

it.each([
  ['', 0, 0],
  ['a', 97, 1],
  ['abc', 96_354, 6],
  ['aaaaaa', -1_425_372_064, 4],
])('draws the same pattern for "%s" for ever', (text, hash, index) => {
  expect([createHash(text), getImageIndex(createHash(text))]).toEqual([hash, index]);
});
