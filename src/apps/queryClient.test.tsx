import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { GqlHttpError } from '@core/network';
import { spyOnToasts } from '../../tests/toasts';
import { makeQueryClient } from './queryClient';

const showToast = spyOnToasts();
const fail = (error: unknown) => async () => {
  throw error;
};

it.each([
  [[{ message: 'No such order' }], 'Received gql error'],
  [new GqlHttpError(500), 'Received gql http error'],
  [new GqlHttpError(401), undefined],
  [new Error('Broken'), 'Received unknown error'],
  [new TypeError('Network request failed'), undefined],
  [new DOMException('', 'AbortError'), undefined],
])('a query that fails with %o is logged as: %s', async (error, message) => {
  const log = vi.spyOn(logger, 'error').mockReturnValue(undefined);
  const failed = makeQueryClient().fetchQuery({ queryKey: ['Client', {}], queryFn: fail(error) });
  await expect(failed).rejects.toBe(error);
  const data = expect.objectContaining({
    event: { action: 'query' },
    velto: { graphql: { name: 'Client' } },
  });
  expect(log.mock.calls).toEqual(message ? [[data, message]] : []);
});

it('tells whoever is offline that a request has failed', async () => {
  vi.spyOn(logger, 'error').mockReturnValue(undefined);
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const client = makeQueryClient();
  const mutation = client.getMutationCache().build(client, { mutationFn: fail(new Error('Broken')) });
  await expect(mutation.execute(undefined)).rejects.toThrow('Broken');
  expect(showToast).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('нет интернета'), {
    design: 'danger',
  });
});
