import { getEventListeners } from 'node:events';
import { act, renderHook } from '@testing-library/react';
import { type PropsWithChildren, useEffect } from 'react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { keyValue } from '@platform/storage';
import { changeOrder } from '../../../stand/order/changeOrder';
import { startStand } from '../../../stand/start';
import { API_CONFIG_KEY, setApiConfig } from '../endpoints/apiConfig';
import { subscription } from '../gql/operations';
import { deleteToken, setToken } from '../network/token';
import { RtpConnectionProvider, useRtpConnectionSelector } from './RtpConnectionProvider';
import { useRtp } from './useRtp';
import { useSubscription } from './useSubscription';

const text = `subscription OrderStatus($orderId: ID!) {
  orders(orderId: $orderId, events: [MSG_ORDER_STATUS_CHANGED], sendInitialState: false) { status }
}`;
const subscribeOrderStatus = subscription<{ orders: { status: string }[] }, { orderId: string }>(
  'OrderStatus',
  text,
  'digest',
);

let stand: Awaited<ReturnType<typeof startStand>>;
beforeEach(async () => {
  stand = await startStand();
  const base = `${stand.url}/brel/v2`;
  await setApiConfig({ gateEndpoint: base, logEndpoint: base, rtpEndpoint: `${stand.url}/socket.io` });
  await setToken(stand.session()!);
});
afterEach(async () => {
  await Promise.all([deleteToken(), keyValue.remove(API_CONFIG_KEY)]);
  await stand.close();
});

const sockets = () => getEventListeners(stand.world.events, 'cut').length;
const subscriptions = () => getEventListeners(stand.world.events, 'orderChanged').length;

/** A screen that connects twice: when it mounts, and when the customer is known. */
function Screen({ children }: PropsWithChildren) {
  const initConnection = useRtpConnectionSelector((context) => context.initConnection);
  const closeConnection = useRtpConnectionSelector((context) => context.closeConnection);
  useEffect(() => {
    void initConnection();
    return closeConnection;
  }, [initConnection, closeConnection]);
  return children;
}
const onAccountChanged = (listener: () => void) => {
  listener();
  return () => {};
};
const wrapper = ({ children }: PropsWithChildren) => (
  <RtpConnectionProvider onAccountChanged={onAccountChanged}>
    <Screen>{children}</Screen>
  </RtpConnectionProvider>
);

it('brings each message to each subscriber once, also after the connection was lost', async () => {
  const [order] = stand.world.orders;
  const heard: string[] = [];
  const useEverything = () => {
    const follow = (name: string) => ({
      enabled: true,
      onNext: ({ data }: { data: { orders: { status: string }[] } }) =>
        heard.push(`${name} ${data.orders[0]!.status}`),
      onReconnect: () => heard.push(`${name} again`),
    });
    const variables = { orderId: order!.id };
    useSubscription(subscribeOrderStatus, variables, { ...follow('list'), mainQueryKey: 'list' });
    useSubscription(subscribeOrderStatus, variables, { ...follow('waiting'), mainQueryKey: 'list' });
    useSubscription(subscribeOrderStatus, variables, follow('own'));
    useRtp('MSG_USER_STATUS_CHANGED', ({ status }) => heard.push(`first ${status}`));
    useRtp('MSG_USER_STATUS_CHANGED', ({ status }) => heard.push(`second ${status}`));
    return {
      isOpened: useRtpConnectionSelector((context) => context.isOpened),
      initConnection: useRtpConnectionSelector((context) => context.initConnection),
    };
  };
  const expectNews = async () => {
    heard.length = 0;
    const { status } = changeOrder(stand.world, { id: order!.id, status: order!.status + 1 });
    stand.push('MSG_USER_STATUS_CHANGED', { extUserId: '1', status: 'ONLINE' });
    await expect.poll(() => heard.length).toBeGreaterThanOrEqual(4);
    const news = ['first ONLINE', `list ${status}`, `own ${status}`, 'second ONLINE'];
    expect(heard.toSorted()).toEqual(news);
  };
  const { result, unmount } = renderHook(useEverything, { wrapper });
  await act(async () => expect.poll(subscriptions).toBe(1));
  expect([result.current.isOpened, sockets()]).toEqual([true, 1]);
  await expectNews();

  const losses = {
    network: () => stand.cut(),
    async session() {
      stand.setSessions({ expire: true });
      stand.cut();
    },
    async account() {
      await setToken(stand.session()!);
      await result.current.initConnection();
    },
  };
  for (const lose of Object.values(losses)) {
    heard.length = 0;
    await act(async () => {
      await lose();
      await expect.poll(() => heard).toHaveLength(3);
    });
    expect(heard.toSorted()).toEqual(['list again', 'own again', 'waiting again']);
    await expect.poll(() => [sockets(), subscriptions()]).toEqual([1, 1]);
    await expectNews();
  }

  stand.cut();
  unmount();
  await new Promise((resume) => setTimeout(resume, 800)); // longer than the wait before the first retry
  expect(sockets()).toBe(0);
});
