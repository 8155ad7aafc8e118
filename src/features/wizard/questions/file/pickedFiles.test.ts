import { expect, it } from 'vitest';
import type { AnswerFile } from '../../model';
import { bytesToMB, mapFilesToFileAnswers } from './pickedFiles';

const MB = 1024 ** 2;
const attached = (...urls: string[]): AnswerFile[] =>
  urls.map((url) => ({ url, fileName: url, fileType: 'Image', type: 'AnswerFile' }));
const tooMany = 'Максимальное количество файлов не должно быть больше 3 шт.';

it.each([
  ['a file that is attached already', ['a', 'b'], [['b', 1]], []],
  [
    'files beyond the last free place',
    ['a', 'b'],
    [
      ['c', 1],
      ['d', 1],
      ['e', 1],
    ],
    ['c', tooMany, tooMany],
  ],
  [
    'a large file, which takes no place',
    ['a', 'b'],
    [
      ['c', 2.51],
      ['d', 2.5],
    ],
    ['Размер фотографии c превышает допустимые 2.5мб.', 'd'],
  ],
  [
    'a large file before its place',
    ['a', 'b', 'c'],
    [['d', 9]],
    ['Размер фотографии d превышает допустимые 2.5мб.'],
  ],
] as const)('refuses %s', (_name, present, files, outcome) => {
  const picked = files.map(([uri, size]) => ({ uri, name: uri, size: size * MB, mimeType: 'image/png' }));
  const limits = { maxFileSizeMB: 2.5, maxCountFiles: 3 };
  const result = mapFilesToFileAnswers(picked, attached(...present), limits);
  expect(result.map((each) => ('answer' in each ? each.answer.url : each.message))).toEqual(outcome);
});

it('compares sizes to two decimals', () => {
  expect([0, 2.504 * MB, 2.506 * MB].map(bytesToMB)).toEqual([0, 2.5, 2.51]);
});
