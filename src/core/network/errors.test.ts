import { expect, it } from 'vitest';
import {
  GqlError,
  GqlHttpError,
  isAbortError,
  isGqlError,
  isGqlHttpError,
  isNetworkConnectionError,
  isUselessError,
} from './errors';

const kinds = { isGqlError, isGqlHttpError, isNetworkConnectionError, isAbortError, isUselessError };

it.each([
  [undefined, []],
  [null, []],
  [{}, []],
  [[{ message: 'GQL_ERROR' }], []],
  [new GqlError(['No']), ['isGqlError']],
  [new Error('GQL_ERROR'), ['isGqlError']],
  [new GqlHttpError(401), ['isGqlHttpError']],
  [new Error('HTTP_ERROR_STATUS'), ['isGqlHttpError']],
  [new TypeError('Network request failed'), ['isNetworkConnectionError', 'isUselessError']],
  [new DOMException('Aborted', 'AbortError'), ['isAbortError', 'isUselessError']],
])('sorts %s', (failure, expected) => {
  const accepted = Object.entries(kinds).filter(([, accepts]) => accepts(failure));
  expect(accepted.map(([name]) => name)).toEqual(expected);
});
