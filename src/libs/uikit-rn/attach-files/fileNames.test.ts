import { expect, it } from 'vitest';
import { shortFileName } from './fileNames';

it.each([
  ['Договор.x', 's', 'Договор.x'],
  ['Договор на ремонт кухни.pdf', 'm', 'Договор на ремонт...pdf'],
  ['Договор на ремонт кухни.pdf', 's', 'Договор н...pdf'],
  ['Договор на ремонт кухни.pdf', undefined, 'Договор н...pdf'],
  ['Договор на ремонт кухни.sketch', 'm', 'Договор на ремонт кухни'],
  ['Договор на ремонт всей кухни.sketch', 'm', 'Договор на ремонт вс...'],
  ['Договор на ремонт кухни 24', 's', 'Договор на р...'],
] as const)('shortens "%s" for a tile of size %s', (name, size, short) => {
  expect(shortFileName(name, size)).toBe(short);
});
