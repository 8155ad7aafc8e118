import { afterEach, expect, it } from 'vitest';
import { keyValue } from '@platform/storage';
import { API_CONFIG_KEY, getApiConfig, initNativeEndpointsHelpers } from './apiConfig';
import { defaultEndpoints } from './defaultEndpoints';

const answer = (value: unknown) => async () => value;
const fail = async () => {
  throw new Error('No host');
};

afterEach(async () => {
  initNativeEndpointsHelpers(answer(null), () => {});
  await keyValue.remove(API_CONFIG_KEY);
});

const { gateEndpoint, rtpEndpoint, logEndpoint } = defaultEndpoints;
const builtIn = {
  gateEndpoint,
  rtpEndpoint,
  gqlApi: `${gateEndpoint}/graphql`,
  logEndpoint: `${logEndpoint}/clientLogger`,
  analyticsEndpoint: `${gateEndpoint}/analytics`,
};
const ofHost = {
  gateEndpoint: 'https://host',
  rtpEndpoint: 'https://host/socket',
  gqlApi: 'https://host/graphql',
  logEndpoint: 'https://host/log/clientLogger',
  analyticsEndpoint: 'https://host/analytics',
};
const bases = { ...ofHost, logEndpoint: 'https://host/log' };
const stored = { ...builtIn, gateEndpoint: 'https://device', gqlApi: 'https://elsewhere' };
const text = JSON.stringify(stored);

it.each([
  ['nothing is known', answer(null), null, builtIn],
  ['only the device knows', answer(null), text, stored],
  [
    'the device knows no log collector',
    answer(null),
    JSON.stringify({ ...stored, logEndpoint: undefined }),
    stored,
  ],
  ['the host differs from the device', answer(bases), text, ofHost],
  [
    'the host knows a part',
    answer({ gateEndpoint: '', rtpEndpoint: 'a' }),
    text,
    { ...builtIn, rtpEndpoint: 'a' },
  ],
  ['the host answers no record', answer(true), text, builtIn],
  ['the host fails', fail, text, builtIn],
  ['the record is broken', answer(null), '{', builtIn],
  ['the record is empty', answer(null), 'null', builtIn],
  ['the record names no gateway', answer(null), '{"rtpEndpoint":"a"}', builtIn],
  ['the record names no socket', answer(null), JSON.stringify({ ...stored, rtpEndpoint: '' }), builtIn],
])('when %s', async (_case, getter, record, expected) => {
  initNativeEndpointsHelpers(getter, () => {});
  if (record) await keyValue.set(API_CONFIG_KEY, record);
  expect(await getApiConfig()).toEqual(expected);
});
