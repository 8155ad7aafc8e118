import { expect, it } from 'vitest';
import { expo } from '../../../app.json';
import { APP_VER } from '.';

it('is the version in the app stores, or an update for it', () => {
  expect(expo.version).toBe(APP_VER.replace(/\d+$/, '0'));
});
