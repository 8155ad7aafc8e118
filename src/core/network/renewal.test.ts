// Tests sessions against the real stand.
import { afterEach, beforeEach, expect, it } from 'vitest';
import { makeLogin } from '../../../stand/auth/sessions';
import { aCustomer } from '../../../stand/client/customers';
import { startStand } from '../../../stand/start';
import { initNativeEndpointsHelpers } from '../endpoints/apiConfig';
import { fetchLoginUrl } from './authFetch';
import { gqlRequest } from './gqlRequest';
import { deleteToken, getToken, setToken } from './token';

let stand: Awaited<ReturnType<typeof startStand>>;
beforeEach(async () => {
  stand = await startStand();
  initNativeEndpointsHelpers(
    async () => ({ gateEndpoint: `${stand.url}/brel/v2` }),
    () => {},
  );
});
afterEach(async () => {
  initNativeEndpointsHelpers(
    async () => null,
    () => {},
  );
  await deleteToken();
  await stand.close();
});

const whoAmI = gqlRequest<{ me: { kind: string } }, never>('query Client { me { kind: __typename } }');
const renewals = () => stand.received.requests.filter(({ path }) => path.endsWith('/auth/renew'));

it('signs in, and renews the session once when it expires under ten requests', async () => {
  const login = makeLogin(stand.world, stand.world.customers[0]!);
  await fetchLoginUrl(`${stand.url}/brel/v2/auth/login?key=${login}`);
  const first = await getToken();

  stand.setSessions({ expire: true });
  const answers = await Promise.all(Array.from({ length: 10 }, () => whoAmI()));
  expect(answers.map(({ me }) => me.kind)).toEqual(Array(10).fill('ClientUser'));
  expect(renewals()).toHaveLength(1);
  expect(await getToken()).not.toBe(first);
});

it('goes on as a visitor when the session has ended for good', async () => {
  await setToken(stand.session()!);
  stand.setSessions({ expire: true, renewable: false });
  expect(await whoAmI()).toEqual({ me: { kind: 'AnonymousUser' } });
  expect(await getToken()).toBeNull();
});

it('repeats no request in the name of somebody who has signed in meanwhile', async () => {
  await setToken(stand.session()!);
  stand.setSessions({ expire: true });
  stand.fault({ path: '/brel/v2/auth/renew', kind: 'slow', ms: 200 });
  const answer = whoAmI();
  await expect.poll(renewals).toHaveLength(1);
  const other = aCustomer({ id: '43' });
  stand.world.customers.push(other);
  const login = makeLogin(stand.world, other);
  await fetchLoginUrl(`${stand.url}/brel/v2/auth/login?key=${login}`);
  await expect(answer).rejects.toMatchObject({ code: 401 });
  expect(await whoAmI()).toBeTruthy();
});
