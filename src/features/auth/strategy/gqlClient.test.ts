import { expect, it, vi } from 'vitest';
import { getGqlClient } from './gqlClient';

const logger = { error: vi.fn<(data: object, message: string) => void>() };

function clientOf(response: unknown, wtfId?: string) {
  const fetcher = vi.fn(async (_address: string, _init: RequestInit) => response as Response);
  const client = getGqlClient('http://gate/graphql', logger, {
    fetcher,
    loginUrlFetcher: async () => {},
    wtfId,
  });
  const ask = () => client.authStrategyUse({ method: 'goBack' });
  return { ask, fetcher };
}
const reply = (status: number, body: unknown) => new Response(JSON.stringify(body), { status });

it('sends the whole document, with an id for each request', async () => {
  const answer = { authStrategyUse: null };
  const { ask, fetcher } = clientOf({ status: 200, json: async () => ({ data: answer }) });
  expect([await ask(), await ask()]).toEqual([answer, answer]);
  const [address, init] = fetcher.mock.calls[0]!;
  expect(address).toBe('http://gate/graphql');
  expect(init).toMatchObject({ method: 'POST', credentials: 'include' });
  const { query, variables } = JSON.parse(init.body as string) as { query: string; variables: object };
  expect(query).toMatch(/^#vltotkn:npm:[\da-f]{40}:[\da-f]{40}\nquery authStrategyUse\(/);
  expect(variables).toEqual({ method: 'goBack' });

  const ids = fetcher.mock.calls.map(([, { headers }]) => new Headers(headers).get('x-wtf-id'));
  expect(new Set(ids).size).toBe(2);
  expect(ids[0]).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  const fixed = clientOf(reply(200, { data: answer }), 'mine');
  await fixed.ask();
  expect(fixed.fetcher.mock.calls[0]![1].headers).toMatchObject({ 'x-wtf-id': 'mine' });
});

const refused = { data: { authStrategyUse: null }, errors: [] };
it.each([
  ['a refused operation', reply(400, refused), 'GQL_ERROR', 0],
  ['no session', reply(401, refused), 'HTTP_ERROR_STATUS', 1],
  ['a broken server', reply(500, refused), 'HTTP_ERROR_STATUS', 0],
  [
    'a failed authentication',
    Object.assign(new Error('No token'), { name: 'AuthenticationFetchError' }),
    'No token',
    0,
  ],
  ['another failure in place of an answer', new Error('Odd'), 'response', 0],
])('fails with %s', async (_what, response, message, logged) => {
  logger.error.mockClear();
  await expect(clientOf(response).ask()).rejects.toThrow(message);
  expect(logger.error).toHaveBeenCalledTimes(logged);
});
