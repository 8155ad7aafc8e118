import { expect, it } from 'vitest';
import { composeAlbum } from './composeAlbum';
import { getFilesValidationErrorMessage, validateFiles } from './validateFiles';

const sizes = { U: [1780, 1000], W: [1920, 1080], S: [1000, 1000], V: [833, 1000], '?': [300, 0], '!': [] };

it.each([
  ['', [[]]],
  ['V', [['100%']]],
  ['WW', [['50%', '50%']]],
  ['WS', [['58%', '41%']]],
  ['UU', [['100%'], ['100%']]],
  ['VVV', [['33%', '33%', '33%']]],
  ['WSS', [['100%'], ['50%', '50%']]],
  ['SSS', [['50%', '50%'], ['100%']]],
  ['?!S', [['50%', '50%'], ['100%']]],
  [
    'VVVVV',
    [
      ['50%', '50%'],
      ['33%', '33%', '33%'],
    ],
  ],
])('lays out the pictures "%s"', (shapes, expected) => {
  const images = Array.from(shapes, (shape, id) => {
    const [width, height] = sizes[shape as keyof typeof sizes];
    return { id, width, height };
  });
  const album = composeAlbum(images);
  expect(album.map((row) => row.map(({ gridBasis }) => gridBasis))).toEqual(expected);
  expect(album.flat().map(({ id }) => id)).toEqual(images.map(({ id }) => id));
});

const megabyte = 1024 ** 2;
const limits = {
  acceptTypes: ['image/jpeg', 'image/gif'],
  maxFiles: 10,
  maxSize: 15 * megabyte,
  maxTotalSize: 100 * megabyte,
};
const photo = (size: number, type = 'image/jpeg') => ({ size: size * megabyte, type });
const tooMany = 'Прикрепить за раз можно не больше 10 файлов';

it.each([
  ['nothing', {}, [], [], ''],
  [
    'what has exactly the greatest size',
    {},
    [photo(15), photo(15 + 1e-6)],
    [0],
    'Максимальный размер файла 15Мб',
  ],
  [
    'as many as there is room for',
    { totalFiles: 8 },
    [1, 1, 1, 1].map((size) => photo(size)),
    [0, 1],
    tooMany,
  ],
  ['none when there is no room', { totalFiles: 11 }, [photo(1)], [], tooMany],
  [
    'a small one after one that is too much',
    { totalSize: 95 * megabyte },
    [photo(10), photo(4)],
    [1],
    'Максимальный размер всех файлов 100Мб',
  ],
  [
    'only pictures',
    {},
    [photo(20, 'application/pdf'), photo(16), photo(1, 'image/gif')],
    [2],
    'Можно прикреплять только картинки\nМаксимальный размер файла 15Мб',
  ],
])('accepts %s', (_name, attached, picked, places, told) => {
  const [accepted, rejected] = validateFiles(picked, limits, attached);
  expect(accepted).toEqual(places.map((place) => picked[place]));
  expect(accepted.length + rejected.length).toBe(picked.length);
  expect(getFilesValidationErrorMessage(rejected).details.join('\n')).toBe(told);
});

it('tells how many files were refused, with one decimal of their limit', () => {
  const [, rejected] = validateFiles([photo(2), photo(2), photo(2)], { maxSize: 1.59 * megabyte });
  expect(getFilesValidationErrorMessage(rejected)).toEqual({
    title: 'Не удалось прикрепить 3 файла',
    details: ['Максимальный размер файла 1.5Мб'],
  });
});
