import { expect, it } from 'vitest';
import { getTitleValidationInfo } from './titleValidation';

it.each([
  [99, { showInfo: false, charsLimitReached: false }],
  [100, { showInfo: true, infoText: '100/120', infoColor: 'g400' }],
  [119, { infoText: '119/120', charsLimitReached: false }],
  [
    120,
    { infoText: expect.stringMatching(/^120\/120\. Поп/), infoColor: 'error500', charsLimitReached: true },
  ],
])('tells a title of %i letters how much room is left', (length, info) =>
  expect(getTitleValidationInfo('т'.repeat(length))).toMatchObject(info),
);
