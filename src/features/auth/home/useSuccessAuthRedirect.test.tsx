import type { QueryClient } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import type { GeoSelectorRouteParams } from '@entities/geo';
import { SCREENS } from '@libs/navigation';
import { notifications } from '@platform/notifications';
import { keyValue } from '@platform/storage';
import { aCustomer } from '../../../../stand/client/customers';
import { openScreen } from '../../../../tests/openScreen';
import { type AuthEvent, saveAuthFlowScreen } from '../flow/savedAuthFlow';
import { useSuccessAuthRedirect } from './useSuccessAuthRedirect';

const { AUTH, GEO, ROOT } = SCREENS;
const others = [AUTH.ADD_PHOTO, AUTH.PERMISSIONS_REQUEST, GEO.SELECTOR_FULL_SCREEN, ROOT.MAIN_SCREEN];

const Nothing = () => null;

type Given = { authEvent?: AuthEvent; isAsked?: boolean; world?: 'customer' | 'nocity' };

/** The sign-in screen after the customer has signed in, among empty screens. */
function arrive({ authEvent, isAsked = false, world }: Given) {
  vi.spyOn(notifications, 'getPermission').mockResolvedValue(isAsked ? 'blocked' : 'denied');
  const signIn = { authEvent };
  const Home = () => {
    useSuccessAuthRedirect(signIn);
    return null;
  };
  const opened = openScreen(Home, {
    name: AUTH.HOME,
    others: (Stack) =>
      others.map((name) => <Stack.Screen key={name} name={name} getComponent={() => Nothing} />),
    world,
  });
  return { signIn, ...opened };
}

const reload = (cache: QueryClient) => act(() => cache.refetchQueries());

const savedScreen = () => keyValue.get('ABANDONED_AUTH_FLOW_SCREEN_VALUE');

it.each([
  [
    'a new customer',
    { authEvent: 'registration', isAsked: true },
    [AUTH.HOME, AUTH.ADD_PHOTO],
    AUTH.ADD_PHOTO,
  ],
  [
    'a customer who was not asked yet',
    { authEvent: 'login' },
    [AUTH.HOME, AUTH.PERMISSIONS_REQUEST],
    AUTH.PERMISSIONS_REQUEST,
  ],
  ['any other customer', { authEvent: 'login', isAsked: true }, [ROOT.MAIN_SCREEN], null],
] as const)('leads %s on, and remembers where to', async (_whom, given, stack, saved) => {
  await saveAuthFlowScreen('former');
  const { openNames } = arrive(given);
  await waitFor(() => expect(openNames()).toEqual(stack));
  expect(await savedScreen()).toBe(saved);
});

it('asks for an unknown city first, and calls nobody back when it is known', async () => {
  const { navigation, openNames, world, queryClient } = arrive({
    authEvent: 'registration',
    world: 'nocity',
  });
  await waitFor(() => expect(openNames()).toEqual([AUTH.HOME, GEO.SELECTOR_FULL_SCREEN]));
  const { clientId, onFinish } = navigation.getCurrentRoute()!.params as GeoSelectorRouteParams;
  act(() => onFinish!());
  act(() => navigation.navigate(AUTH.PERMISSIONS_REQUEST));
  world.customers[0]!.cityId = 'spb';
  await reload(queryClient);
  const passed = [AUTH.HOME, GEO.SELECTOR_FULL_SCREEN, AUTH.ADD_PHOTO, AUTH.PERMISSIONS_REQUEST];
  expect([clientId, openNames()]).toEqual(['42', passed]);
});

it('asks a newcomer for a city also when the last customer of this phone had one', async () => {
  const { signIn, openNames, world, queryClient } = arrive({});
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  world.networkCityId = null;
  world.customers = []; // signed out
  await reload(queryClient);
  world.customers = [aCustomer({ cityId: null, placeId: null })];
  signIn.authEvent = 'registration';
  await reload(queryClient);
  await waitFor(() => expect(openNames()).toEqual([AUTH.HOME, GEO.SELECTOR_FULL_SCREEN]));
});
