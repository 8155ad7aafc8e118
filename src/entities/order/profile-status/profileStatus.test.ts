import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { configureDateLibrary } from '@core/dates';
import {
  getDefaultDescriptionForOrderProfileStatus,
  getOrderProfileStatus,
  getOrderProfileStatusFiltered,
  type OrderProfileStatusInput,
  type OrderProfileStatusType,
} from './profileStatus';

it.each<[OrderProfileStatusInput, OrderProfileStatusType]>([
  [{ isRefusedOrder: true, isChosenForOrder: true }, 'refusedOrder'],
  [{ isChosenForOrder: true, hasZayavka: true }, 'chosen'],
  [{ hasZayavka: true, isWritingZayavka: true }, 'sentZayavka'],
  // Specialists who have replied aren't shown as writing, even where replies aren't shown.
  [
    { hasZayavka: true, isWritingZayavka: true, isViewingOrder: true, excludeTypes: ['sentZayavka'] },
    'viewingOrder',
  ],
  [{ isWritingZayavka: true, isViewingOrder: true }, 'writingZayavka'],
  [{ isViewingOrder: true, isViewedOrder: true, viewedOrderTime: 1 }, 'viewingOrder'],
  [{ isViewedOrder: true, viewedOrderTime: 0, gotOrder: true }, 'gotOrder'],
  [{ hasNonEmptyChat: true, gotOrder: true }, 'clientSentMessage'],
  [{ hasUnverifiedBadge: true }, 'wasOnline'],
  [{ hasUnverifiedBadge: true, isOnline: true, additionalAllowedTypes: ['unverified'] }, 'unverified'],
  [
    { hasUnverifiedBadge: true, additionalAllowedTypes: ['unverified'], excludeTypes: ['unverified'] },
    'wasOnline',
  ],
  [{ isOnline: true, excludeTypes: ['online'] }, 'wasOnline'],
  [{ excludeTypes: ['online', 'wasOnline'] }, 'none'],
])('of %j shows "%s"', (facts, type) => {
  expect(getOrderProfileStatus(facts).type).toBe(type);
  expect(getOrderProfileStatusFiltered(facts)?.type ?? 'none').toBe(type);
});

it('tells when a specialist has viewed the order: lately by how long ago, before yesterday by the day', () => {
  configureDateLibrary();
  const describe = (moment: dayjs.Dayjs, gender = 'MALE') =>
    getDefaultDescriptionForOrderProfileStatus(
      { type: 'viewedOrder', data: { time: moment.unix() } },
      gender,
      true,
    ).text;
  expect(describe(dayjs().subtract(10, 'minute'))).toBe('Просмотрел ваш заказ 10 минут назад');
  const yesterday = dayjs().subtract(1, 'day').startOf('day');
  expect(describe(yesterday, 'FEMALE')).toMatch(
    /^Просмотрела ваш заказ (день|\d+ (час|часа|часов|дня)) назад$/,
  );
  const before = yesterday.subtract(1, 'second');
  expect(describe(before)).toBe(`Просмотрел ваш заказ ${before.format('D MMMM')}`);
});
