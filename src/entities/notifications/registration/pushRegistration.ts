// Keeps the phone registered for exactly those notifications that the customer wants.
import type { QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';
import type { Change } from '@core/contextStore';
import { takeTurns } from '@core/takeTurns';
import { getAppsFlyerUid } from '@entities/device-identifiers';
import { isHostLinked, setNotificationsStatus } from '@platform/host';
import { notifications } from '@platform/notifications';
import { push } from '@platform/push';
import { requestNotificationsUniversal } from '../permission/requestNotificationsUniversal';
import { getFormerSwitches, takeOverFormerToken } from './formerApp';
import { type Handlers, makeMarketingHandlers, makeOrderHandlers } from './handlers';
import {
  forgetRegisteredToken,
  getKnownCustomer,
  getNotificationsStatusByTypeName,
  getRegisteredToken,
  getStoredToken,
  removeToken,
  saveToken,
  setKnownCustomer,
  setNotificationsStatusByTypeName,
  setRegisteredToken,
} from './pushRecords';
import { type Facts, findMissingRequests } from './registrationRules';
import type { PushNotificationsState, PushSwitch, PushType } from './types';

/** The query client has already reported it, and the next update tries again. */
const ignoreFailure = () => {};

export function makePushRegistration(queryClient: QueryClient) {
  const handlers = { order: makeOrderHandlers(queryClient), marketing: makeMarketingHandlers(queryClient) };
  let change: Change<PushNotificationsState> = () => {};
  let switches: Record<PushType, boolean> | undefined;
  let unregister: (() => void) | undefined;
  /** Each step sees the results of the previous ones. */
  const inTurn = takeTurns();

  const show = (type: PushType, fields: Partial<PushSwitch>) =>
    change((state) => ({ ...state, [type]: { ...state[type], ...fields } }));

  async function checkPermission() {
    const permission = await notifications.getPermission();
    change((state) => ({ ...state, notificationsPermissionStatus: permission }));
    return permission;
  }

  /** The host still has the customer's settings from the previous app, until it is told otherwise. */
  async function loadSwitches() {
    const former = await getFormerSwitches();
    const marketing = (await getNotificationsStatusByTypeName('marketing')) ?? former?.marketing ?? true;
    const order = (await getNotificationsStatusByTypeName('order')) ?? former?.transactional ?? true;
    if (isHostLinked) setNotificationsStatus({ marketing, transactional: order });
    await saveSwitch('marketing', marketing);
    await saveSwitch('order', order);
    return { order, marketing };
  }

  async function saveSwitch(type: PushType, on: boolean) {
    show(type, { on });
    await setNotificationsStatusByTypeName(type, on);
  }

  async function send(type: PushType, request: keyof Handlers, token: string) {
    show(type, { loading: true });
    await handlers[type][request](token).finally(() => show(type, { loading: false }));
  }

  async function tell(type: PushType, request: keyof Handlers, token: string) {
    await send(type, request, token);
    await setRegisteredToken(type, request === 'login' ? token : null);
  }

  async function register(type: PushType, facts: Omit<Facts, 'registered'>) {
    const missing = findMissingRequests({ ...facts, registered: await getRegisteredToken(type) });
    if (missing.logout) await tell(type, 'logout', missing.logout).catch(ignoreFailure);
    if (missing.login) await tell(type, 'login', missing.login).catch(ignoreFailure);
  }

  async function update() {
    switches ??= await loadSwitches();
    const permission = await checkPermission();
    if (permission !== 'granted') stopListening();
    else if (!unregister) {
      await takeOverFormerToken();
      unregister = listen();
    }
    const token = await getStoredToken();
    const { order, marketing } = switches;
    await Promise.all([
      register('order', { permission, token, isOn: order }),
      register('marketing', { permission, token, isOn: marketing }),
    ]);
  }
  const updateSoon = () => void inTurn(update);

  const listen = () =>
    push.configure({
      onRegister: (token) =>
        void inTurn(async () => {
          if (token === (await getStoredToken())) return;
          await saveToken(token);
          await update();
        }),
      onRegistrationError: () =>
        void inTurn(async () => {
          stopListening(); // so that the next update tries again
          await removeToken();
        }),
    });

  function stopListening() {
    unregister?.();
    unregister = undefined;
  }

  async function toggle(type: PushType) {
    switches ??= await loadSwitches();
    const on = !switches[type];
    const permission = await checkPermission();
    const token = await getStoredToken();
    if (token) {
      // Without an attribution ID, the phone was never registered for marketing, so there is nothing to cancel.
      if (type === 'order' || (await getAppsFlyerUid())) await tell(type, on ? 'login' : 'logout', token);
    } else {
      if (!on || permission !== 'denied') return;
      const { alert, badge, sound } = await push.requestPermissions();
      if (!alert || !badge || !sound) return;
    }
    switches = { ...switches, [type]: on };
    await saveSwitch(type, on);
    updateSoon();
  }
  const makeSwitch = (type: PushType): PushSwitch => ({
    toggle: () => inTurn(() => toggle(type)),
    on: false,
    loading: false,
  });

  async function logout() {
    const token = await getStoredToken();
    if (!token) return;
    await Promise.all([
      send('marketing', 'logout', token),
      send('order', 'logout', token),
      setNotificationsStatusByTypeName('marketing', true),
      setNotificationsStatusByTypeName('order', true),
    ]);
  }

  /**
   * Order notifications go to the customer who registered the phone, so the next customer has to register it again.
   */
  async function changeCustomer(id: string) {
    if (id === (await getKnownCustomer())) return;
    await forgetRegisteredToken('order');
    await setKnownCustomer(id);
  }

  /** Returns a function that stops it. Start it again for each customer. */
  function start(customerId?: string) {
    if (customerId) void inTurn(() => changeCustomer(customerId));
    updateSoon();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') updateSoon();
    });
    return () => {
      subscription.remove();
      stopListening();
    };
  }

  /** The state that components read, and the function that changes it. */
  function makeState(given: typeof change): PushNotificationsState {
    change = given;
    return {
      order: makeSwitch('order'),
      marketing: makeSwitch('marketing'),
      async requestPermissions() {
        await requestNotificationsUniversal();
        updateSoon();
        return checkPermission();
      },
      async updatePermissions() {
        await checkPermission();
        updateSoon();
      },
      logout: () => inTurn(logout),
    };
  }
  return { start, makeState };
}
