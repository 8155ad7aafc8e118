import { expect, it } from 'vitest';
import { findMissingRequests } from './registrationRules';

it.each([
  ['granted', 'new', 'on', null, null, 'new'],
  ['granted', 'new', 'on', 'new', null, null],
  ['granted', 'new', 'on', 'old', 'old', 'new'],
  ['granted', 'new', 'off', 'old', 'old', null],
  ['granted', 'new', 'off', null, null, null],
  ['granted', null, 'on', 'old', null, null],
  ['blocked', 'new', 'on', 'new', 'new', null],
  ['blocked', 'new', 'on', null, null, null],
  ['granted', 'new', 'on', undefined, null, 'new'],
  ['blocked', 'new', 'on', undefined, 'new', null],
  ['denied', 'new', 'on', null, null, null],
  ['denied', 'new', 'on', 'old', null, null],
] as const)(
  'notifications %s, token %s, switch %s, registered %s: logs out %s, logs in %s',
  (permission, token, position, registered, logout, login) => {
    const isOn = position === 'on';
    expect(findMissingRequests({ permission, token, isOn, registered })).toEqual({ logout, login });
  },
);
