import { expect, it } from 'vitest';
import { normalizeUri } from './defaultEndpoints';
import { readAddress, whereToOpen } from './ownPages';

const site = 'https://velto.example';
const stand = 'http://127.0.0.1:4000';

it.each([
  ['https://velto.example/documents/legal/?mobileApp=true', site, 'here'],
  ['https://msk.velto.example/profile/Ann/reviews/add', site, 'here'],
  ['msk.velto.example/documents', site, 'here'],
  ['http://velto.example', site, 'nowhere'],
  ['https://elsewhere.example/a', site, 'browser'],
  ['https://myvelto.example', site, 'browser'],
  ['https://velto.example.elsewhere.example', site, 'browser'],
  ['https://velto.example@elsewhere.example', site, 'browser'],
  ['https://velto.example:8443', site, 'browser'],
  ['javascript:alert(1)//https://velto.example', site, 'nowhere'],
  ['intent://velto.example#Intent;scheme=https;end', site, 'nowhere'],
  ['file:///data/data/app/files/token', site, 'nowhere'],
  ['', site, 'nowhere'],
  ['http://127.0.0.1:4000/documents', stand, 'here'],
  ['127.0.0.1:4000', stand, 'here'],
  ['http://127.0.0.1:5000', stand, 'nowhere'],
])('opens "%s" of a build for %s: %s', (text, ownSite, where) => {
  expect(whereToOpen(readAddress(text, ownSite), ownSite)).toBe(where);
});

it.each([
  ['//velto.example/a.png', 'https', 'https://velto.example/a.png'],
  ['http://velto.example/a.png', 'https', 'https://velto.example/a.png'],
  ['//127.0.0.1:4000/a.png', 'http', 'http://127.0.0.1:4000/a.png'],
  ['https://velto.example/a.png', 'http', 'https://velto.example/a.png'],
  ['tel:+79161234567', 'https', 'tel:+79161234567'],
  ['rarazavi://settings', 'https', 'rarazavi://settings'],
])('opens %s by %s as %s', (address, scheme, expected) => {
  expect(normalizeUri(address, scheme)).toBe(expected);
});
