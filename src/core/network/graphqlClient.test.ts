import { expect, it, vi } from 'vitest';
import { GraphQLClient } from './graphqlClient';

const fetcher = vi.fn<(address: string, init?: RequestInit) => Promise<Response>>();
const client = GraphQLClient({
  endpoint: async () => 'https://gate/graphql',
  fetcher,
  headers: () => ({ city: 'msk', app: 'VELTO-X' }),
});

it('rejects with the list of errors, even if there is data', async () => {
  fetcher.mockResolvedValue(new Response('{"data":{"a":1},"errors":[{"message":"No"}]}'));
  await expect(client.request('query')).rejects.toEqual([{ message: 'No' }]);
});

it('rejects with the status of a failed answer', async () => {
  fetcher.mockResolvedValue(new Response('Bad gateway', { status: 502 }));
  await expect(client.request('query')).rejects.toMatchObject({ name: 'GqlHttpError', code: 502 });
});

it('passes on the signal and the headers of one request', async () => {
  fetcher.mockResolvedValue(new Response('{"data":{"a":1}}'));
  const { signal } = new AbortController();
  expect(await client.request('query', { id: 1 }, { headers: { city: 'spb' }, signal })).toEqual({ a: 1 });
  expect(fetcher).toHaveBeenCalledWith('https://gate/graphql', {
    method: 'POST',
    body: '{"query":"query","variables":{"id":1}}',
    headers: { 'content-type': 'application/json', city: 'spb', app: 'VELTO-X' },
    signal,
  });
});

it('sends files behind the document and its variables', async () => {
  fetcher.mockResolvedValue(new Response('{"data":{}}'));
  await client.requestAsFormData('mutation', { id: 1 }, { file: new File(['12'], 'a.txt') });
  const [, init] = fetcher.mock.lastCall!;
  const parts = [...(init!.body as unknown as Iterable<[string, string | File]>)];
  expect(parts).toEqual([
    ['query', 'mutation'],
    ['variables', '{"id":1}'],
    ['file', expect.objectContaining({ name: 'a.txt', size: 2 })],
  ]);
});
