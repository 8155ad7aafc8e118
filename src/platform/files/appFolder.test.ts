import { expect, it } from 'vitest';
import { inTodaysFolder } from './appFolder';

const iphone = 'file:///var/mobile/Containers/Data/Application';

it.each([
  [
    `${iphone}/OLD/Library/Caches/a.jpg`,
    `${iphone}/NEW/Library/Caches/`,
    `${iphone}/NEW/Library/Caches/a.jpg`,
  ],
  [
    'file:///data/user/0/app/cache/a.jpg',
    'file:///data/user/0/app/cache/',
    'file:///data/user/0/app/cache/a.jpg',
  ],
  ['content://media/external/1000', 'file:///data/user/0/app/cache/', 'content://media/external/1000'],
])('finds %s', (uri, known, place) => {
  expect(inTodaysFolder(uri, known)).toBe(place);
});
