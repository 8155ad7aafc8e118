import { expect, it } from 'vitest';
import { spyOnToasts } from '../../../tests/toasts';
import { endpointsFromString, normalizeWholeConfig } from './endpointTexts';

const showToast = spyOnToasts();
const toasts = () => showToast.mock.calls.map(([text, { design }]) => [text, design]);

it.each([
  ['{"gateEndpoint":"g","rtpEndpoint":"r","logEndpoint":"l","other":1}', { logEndpoint: 'l' }],
  ['{"gateEndpoint":"g","rtpEndpoint":"r"}', {}],
])('reads the scanned text %s', (text, log) => {
  expect(endpointsFromString(text)).toEqual({ gateEndpoint: 'g', rtpEndpoint: 'r', ...log });
  expect(toasts()).toEqual([]);
});

it.each([
  ['pair/42', 'Not a JSON format!'],
  ['null', 'Not a JSON format!'],
  ['{"rtpEndpoint":"r"}', 'Fail to parse QR: gate: emptyrtp: r'],
  ['{"gateEndpoint":"g","rtpEndpoint":""}', 'Fail to parse QR: gate: grtp: empty'],
  ['{"gateEndpoint":{"toString":1},"rtpEndpoint":[]}', 'Fail to parse QR: gate: emptyrtp: empty'],
])('refuses the scanned text %s', (text, reason) => {
  expect(endpointsFromString(text)).toBeUndefined();
  expect(toasts()).toEqual([[reason, 'danger']]);
});

const fixed =
  'JSON-config used SCREAMING_SNAKE_CASE instead of camelCase. We fixed that for you, but please recheck the config';
const invalid = 'Не валидный JSON с настройками';
it.each([
  [
    '{ "GATE_ENDPOINT": "g", "rtpEndpoint": "r" }',
    '{"gateEndpoint":"g","rtpEndpoint":"r"}',
    [[fixed, 'default']],
  ],
  ['{ "gate_endpoint": "g", "GATE": "G" }', '{"gate_endpoint":"g","GATE":"G"}', []],
  ['{"gateEndpoint"', '{}', [[invalid, 'danger']]],
  ['[1]', '{}', [[invalid, 'danger']]],
])('turns the pasted text %s into %s', (text, normalized, told) => {
  expect(normalizeWholeConfig(text)).toBe(normalized);
  expect(toasts()).toEqual(told);
});
