import { expect, it } from 'vitest';
import { checkEndpoints } from './checkEndpoints';

const gateEndpoint = 'https://api.example';
const rtpEndpoint = 'https://api.example/socket.io';
const plain = { gateEndpoint: 'http://10.0.2.2:4000/v2/', rtpEndpoint: 'ws://10.0.2.2:4000' };

it.each([
  [{ gateEndpoint, rtpEndpoint, logEndpoint: 'https://a.example/' }, 'https://a.example'],
  [{ gateEndpoint, rtpEndpoint: 'wss://api.example', logEndpoint: '' }, ''],
  [{ gateEndpoint, rtpEndpoint }, ''],
])('takes %j', (given, logEndpoint) => {
  expect(checkEndpoints(given, { allowPlain: false })).toEqual({ ...given, logEndpoint });
});

it.each([
  [{}],
  [{ gateEndpoint, rtpEndpoint: '' }],
  [{ gateEndpoint: 'api.example', rtpEndpoint }],
  [{ gateEndpoint: '/v2', rtpEndpoint }],
  [{ gateEndpoint: 'https://', rtpEndpoint }],
  [{ gateEndpoint: 'wss://api.example', rtpEndpoint }],
  [{ gateEndpoint: 'https://api.example?a=', rtpEndpoint }],
  [{ gateEndpoint: ['https://api.example'], rtpEndpoint }],
  [{ gateEndpoint, rtpEndpoint, logEndpoint: 'logs' }],
  [{ gateEndpoint, rtpEndpoint, logEndpoint: 'http://logs.example' }],
  [plain],
])('refuses %j', (given) => {
  expect(checkEndpoints(given, { allowPlain: false })).toBeUndefined();
});

it.each([
  ['letters', `https://${'a'.repeat(100_000)} `],
  ['slashes', `https://a${'/'.repeat(100_000)}b`],
])('reads 100,000 pasted %s in a moment', (_what, text) => {
  const begun = performance.now();
  checkEndpoints({ gateEndpoint: text, rtpEndpoint: text }, { allowPlain: false });
  expect(performance.now() - begun).toBeLessThan(500);
});

it('takes plain addresses in a developer build', () => {
  expect(checkEndpoints(plain, { allowPlain: true })).toEqual({
    gateEndpoint: 'http://10.0.2.2:4000/v2',
    rtpEndpoint: 'ws://10.0.2.2:4000',
    logEndpoint: '',
  });
});
