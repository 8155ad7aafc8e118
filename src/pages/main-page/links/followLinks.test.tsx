import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import type { StandOptions } from '../../../../tests/withStand';
import { useDeeplinkEffect } from './useDeeplinkEffect';

const { PROFILE, ROOT } = SCREENS;

function Main() {
  return <Text>{useDeeplinkEffect().isDeeplinkProcessing ? 'Looking' : 'Main'}</Text>;
}

/** The app starts with the sign-in, which ignores links. */
function start(link: string, options?: StandOptions) {
  history.replaceState(null, '', `/?link=${encodeURIComponent(link)}`);
  return openScreen(() => <Text>Sign in</Text>, {
    ...options,
    others: (Stack) => (
      <>
        <Stack.Screen name={ROOT.MAIN_SCREEN} getComponent={() => Main} />
        <Stack.Screen name={PROFILE.MAIN} getComponent={() => () => null} />
        <Stack.Screen name={ROOT.TOLM_SCREEN} getComponent={() => () => null} />
      </>
    ),
  });
}
afterEach(() => history.replaceState(null, '', '/'));

it.each([
  ['rarazavi://specialist?specialistId=1001', PROFILE.MAIN, { profileId: '1001' }],
  [`${location.origin}/go/specialist`, PROFILE.MAIN, { profileId: '1001' }],
  [`${location.origin}/mstr/`, ROOT.TOLM_SCREEN, { projectId: 'mstr' }],
])('follows %s once somebody has signed in, and not again', async (link, name, params) => {
  const { navigation, openNames } = start(link);
  await screen.findByText('Sign in');
  act(() => navigation.resetRoot({ routes: [{ name: ROOT.MAIN_SCREEN }] }));
  await waitFor(() => expect(openNames()).toEqual([ROOT.MAIN_SCREEN, name]));
  expect(navigation.getCurrentRoute()?.params).toMatchObject(params);
  // Another sign-in brings another main screen.
  for (const next of [ROOT.EMPTY, ROOT.MAIN_SCREEN])
    await act(async () => navigation.resetRoot({ routes: [{ name: next }] }));
  await act(() => wait(50));
  expect(openNames()).toEqual([ROOT.MAIN_SCREEN]);
});

it('opens the main screen for a link that leads nowhere', async () => {
  const { navigation, openNames } = start('rarazavi://nowhere');
  await screen.findByText('Sign in');
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: ROOT.MAIN_SCREEN }, { name: PROFILE.MAIN }] }));
  await waitFor(() => expect(openNames()).toEqual([ROOT.MAIN_SCREEN]));
});

it('uncovers the main screen when nobody knows where a link leads, and does not follow it later', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { navigation, openNames, stand } = start(`${location.origin}/go/specialist`, {
    faults: [{ operation: 'GetDeeplink', kind: 'hang' }],
  });
  await screen.findByText('Sign in');
  act(() => navigation.resetRoot({ routes: [{ name: ROOT.MAIN_SCREEN }] }));
  await screen.findByText('Looking');
  const isAsked = () => stand.received.requests.some(({ operation }) => operation === 'GetDeeplink');
  await waitFor(() => expect(isAsked()).toBe(true));
  act(() => void vi.advanceTimersByTime(30_000));
  await screen.findByText('Main');
  act(() => void window.dispatchEvent(new Event('online')));
  act(() => void document.dispatchEvent(new Event('visibilitychange'))); // the customer returns to the app
  await act(() => wait(50));
  expect(openNames()).toEqual([ROOT.MAIN_SCREEN]);
});
