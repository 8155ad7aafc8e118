// Who renews the session, and when. Each test answers the requests itself, in the order it needs.
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fetchWithAuthentication } from './authFetch';
import { deleteToken, getToken, setToken } from './token';

/** Each request waits until the test answers it. */
type Sent = { path: string; token: string | undefined; answer: (status: number, body?: object) => void };
let sent: Sent[];

beforeEach(async () => {
  sent = [];
  vi.stubGlobal('fetch', (address: string, { headers, signal }: RequestInit = {}) => {
    const token = new Headers(headers).get('authorization')?.replace('Bearer ', '');
    return new Promise((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
      const answer = (status: number, body = {}) => resolve(new Response(JSON.stringify(body), { status }));
      sent.push({ path: address.replace(/.*\/brel\/v2/, ''), token, answer });
    });
  });
  await setToken('first');
});
afterEach(async () => {
  vi.useRealTimers();
  await deleteToken();
});

const requests = () => sent.map(({ path, token }) => `${path} ${token}`);
const nextRequest = async () => {
  await expect.poll(() => sent.length).toBeGreaterThan(0);
  return sent.shift()!;
};

it('renews the session once for all who need it, and leaves a late one alone', async () => {
  const answers = Array.from({ length: 10 }, (_, index) => fetchWithAuthentication(`${index}`));
  await expect.poll(() => sent).toHaveLength(10);
  const [late, ...refused] = sent.splice(0);
  for (const { answer } of refused) answer(401);

  const renewal = await nextRequest();
  expect([renewal.path, renewal.token, requests()]).toEqual(['/auth/renew', 'first', []]);
  renewal.answer(200, { token: 'second' });
  await expect.poll(() => sent).toHaveLength(9);
  late!.answer(401);
  await expect.poll(() => sent).toHaveLength(10);
  expect(new Set(sent.map(({ token }) => token))).toEqual(new Set(['second']));
  for (const { answer } of sent) answer(200);
  expect((await Promise.all(answers)).map(({ status }) => status)).toEqual(Array(10).fill(200));
});

it('tries once only', async () => {
  const answer = fetchWithAuthentication('a');
  (await nextRequest()).answer(401);
  (await nextRequest()).answer(200, { token: 'second' });
  (await nextRequest()).answer(401);
  expect((await answer).status).toBe(401);
});

it('forgets the renewed token of a customer who has signed out meanwhile', async () => {
  const answer = fetchWithAuthentication('a');
  (await nextRequest()).answer(401);
  const renewal = await nextRequest();
  await deleteToken();
  renewal.answer(200, { token: 'second' });
  const again = await nextRequest();
  again.answer(200);
  await answer;
  expect([again.token, await getToken()]).toEqual([undefined, null]);
});

it('keeps the session when it cannot be renewed just now', async () => {
  const answer = fetchWithAuthentication('a');
  (await nextRequest()).answer(401);
  (await nextRequest()).answer(500);
  await expect(answer).rejects.toMatchObject({ name: 'AuthenticationFetchError' });
  expect(await getToken()).toBe('first');

  const next = fetchWithAuthentication('b');
  (await nextRequest()).answer(401);
  (await nextRequest()).answer(200, { token: 'second' });
  (await nextRequest()).answer(200);
  expect((await next).status).toBe(200);
});

it('does not wait for a renewal without end', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const refused = expect(fetchWithAuthentication('a')).rejects.toThrow('Network request failed');
  (await nextRequest()).answer(401);
  await nextRequest();
  vi.advanceTimersByTime(15_000);
  await refused;
  expect(await getToken()).toBe('first');
});
