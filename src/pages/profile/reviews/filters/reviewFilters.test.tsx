import { expect, it } from 'vitest';
import { DEFAULT_SORTING as byService, type ReviewsSorting, SORTING_NEW as newest } from '@entities/review';
import { getSelectedServices } from '../searchedServices';
import type { FilterServiceOption } from './filterServices';
import { afterServiceChange, areFiltersEqual, countServices } from './reviewFilters';
import { getDefaultSorting } from './sorting';
import { getHeaderShift } from './useFiltersHeaderAnimation';

const option = (serviceId: string | null, count = 1): FilterServiceOption => ({
  serviceId,
  count,
  serviceName: '',
});
const all = option(null, 9);
const taps = option('1');
const pipes = option('2');
const worst: ReviewsSorting = { sortBy: 'MARK', sortOrder: 'ASC' };
const offered = [byService, newest, worst];

it.each<[string, FilterServiceOption[], FilterServiceOption, boolean, FilterServiceOption[]]>([
  ['replaces "all services"', [all], taps, true, [taps]],
  ['joins the others', [taps], pipes, true, [taps, pipes]],
  ['leaves the others', [taps, pipes], taps, false, [pipes]],
  ['that is "all services" drops the others', [taps, pipes], all, true, [all]],
  ['that is "all services" leaves none', [all], all, false, []],
])('a service %s', (_what, services, changed, checked, expected) => {
  const before = { sorting: worst, services, isSortingPicked: false };
  const change = { option: changed, checked, sortList: offered };
  expect(afterServiceChange(before, change)).toEqual({ ...before, services: expected });
});

it.each([
  ['with a service', byService, false, offered, newest],
  ['unless the customer has picked an order', byService, true, offered, byService],
  ['unless they come in another order', worst, false, offered, worst],
  ['unless that is not offered', byService, false, [byService], byService],
])('the newest reviews come first %s', (_when, sorting, isSortingPicked, sortList, expected) => {
  const before = { sorting, services: [all], isSortingPicked };
  expect(afterServiceChange(before, { option: taps, checked: true, sortList }).sorting).toEqual(expected);
});

it.each([
  [{ sorting: { ...newest, label: 'Новые' }, services: [pipes, taps] }, true],
  [{ sorting: worst, services: [taps, pipes] }, false],
  [{ sorting: newest, services: [taps] }, false],
  [{ sorting: newest, services: [taps, all] }, false],
])('%j is the same as before: %s', (filters, isSame) => {
  expect(areFiltersEqual({ sorting: newest, services: [taps, pipes] }, filters)).toBe(isSame);
});

it('counts services that have reviews', () => {
  expect(countServices([all], [all, taps, pipes, option('3', 0)])).toBe(2);
  expect(countServices([all], [option(null, 0), option('3', 0)])).toBe(0);
  expect(countServices([taps], [all, taps, pipes])).toBe(1);
});

it('sorts by service at first, or else by date', () => {
  expect(getDefaultSorting([newest, { ...byService, label: 'О вашей услуге' }]).label).toBe('О вашей услуге');
  expect(getDefaultSorting([worst, { ...newest, label: 'Новые' }]).label).toBe('Новые');
  expect(getDefaultSorting([])).toEqual({ ...newest, label: 'новые' });
});

it.each([
  [byService, [all], ['5']],
  [byService, [taps], ['1']],
  [newest, [all], []],
  [newest, [taps, pipes], ['1', '2']],
])('sorted by %j with %j, reviews about %j come first', (sorting, selectedServices, expected) => {
  expect(getSelectedServices({ sorting, selectedServices, servicesIds: ['5', ''] })).toEqual(expected);
});

it.each([
  ['is shown at the top', 0, 300, 0],
  ['goes on the first way down', 1, null, -41],
  ['goes on the way down', 301, 300, -41],
  ['comes back on the way up', 299, 300, 0],
])('the row of filters %s', (_what, offset, previous, shift) => {
  expect(getHeaderShift({ offset, previous, height: 41 })).toBe(shift);
});
