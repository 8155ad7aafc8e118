import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { SCREENS } from '@libs/navigation';
import { keyValue } from '@platform/storage';
import type { Ticks } from '@widgets/survey';
import { openScreen } from '../../../tests/openScreen';
import { untilScreenSettles } from '../../../tests/taps';
import { ComplainAboutProfileScreen } from './ComplainAboutProfileScreen';
import { hasSelectedReasons } from './reasons';

const { COMPLAIN_ABOUT_PROFILE, MAIN } = SCREENS.PROFILE;

it.each<[boolean, Ticks, string]>([
  [false, {}, 'Не пришёл'],
  [false, { other: true }, ' '],
  [true, { other: true }, 'Не пришёл'],
  [false, { rudely: true, other: true }, ''],
  [true, { rudely: true, other: false }, ''],
  [false, { rudely: false }, ''],
])('can be sent: %s, with %o and "%s"', (isPossible, reasons, text) => {
  expect(hasSelectedReasons(reasons, text)).toBe(isPossible);
});

it.each([
  ['the profile that it came from', true, 1],
  ['nothing else', false, 2],
])('hides the specialist, and leaves %s', async (_what, additionalGoBackOnSuccess, left) => {
  await keyValue.clear();
  const events = vi.spyOn(analytics, 'registerEvent');
  const { navigation, openNames } = openScreen(() => null, {
    others: (Stack) => (
      <>
        <Stack.Screen name={MAIN} getComponent={() => () => null} />
        <Stack.Screen name={COMPLAIN_ABOUT_PROFILE} component={ComplainAboutProfileScreen} />
      </>
    ),
  });
  act(() => navigation.navigate(MAIN, { profileId: '1001' }));
  const params = { profileId: '1001', orderId: '812', additionalGoBackOnSuccess };
  act(() => navigation.navigate(COMPLAIN_ABOUT_PROFILE, params));
  fireEvent.click(await screen.findByRole('checkbox', { name: /Оскорбляет/ }));
  fireEvent.click(screen.getByRole('checkbox', { name: /мошенник/ }));
  await untilScreenSettles();
  fireEvent.click(screen.getByRole('button', { name: 'Пожаловаться' }));
  await screen.findByText(/^Спасибо, что сообщили/);
  expect(events.mock.lastCall?.slice(0, 2)).toEqual([
    'prep_report_clicked',
    { cancel_reasons: ['rudely', 'scammer'] },
  ]);
  expect(await keyValue.get('velto-x-profile-entity/complain-list')).toContain('1001');
  await waitFor(() => expect(openNames()).toHaveLength(left));
});
