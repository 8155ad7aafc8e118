import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import type { ProfileMainParams } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import type { Fault } from '../../../stand/faults';
import { openScreen } from '../../../tests/openScreen';
import { untilNextTap } from '../../../tests/taps';
import { Profile } from './Profile';

const { PROFILE, ROOT } = SCREENS;

const open = (params: Partial<ProfileMainParams> = {}, faults?: Fault[]) =>
  openScreen(Profile, {
    name: PROFILE.MAIN,
    params: { profileId: '1001', ...params },
    faults,
    others: ({ Screen }) =>
      [ROOT.TOLM_SCREEN, ROOT.MAIN_SCREEN, ROOT.SUPPORT_CHAT_SCREEN].map((name) => (
        <Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });

it('loads a profile anew that could not be loaded, with its reviews and the order', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { queryClient, stand } = open(
    { orderId: '798' },
    ['OrderById', 'GetProfile', 'GetProfileReviews'].map((operation) => ({
      operation,
      kind: 'status',
      status: 500,
      times: 9,
    })),
  );
  const countFailed = () =>
    queryClient
      .getQueryCache()
      .findAll({ type: 'active', predicate: ({ state }) => state.status === 'error' }).length;
  await waitFor(() => expect(countFailed()).toBe(3));
  stand.faults.length = 0;
  fireEvent.click(await screen.findByRole('button', { name: 'Попробовать ещё раз' }));
  await screen.findByTestId('profile-list');
  await waitFor(() => expect(countFailed()).toBe(0));
  await screen.findByText('Оставить отзыв');
});

it('waits for the phone number, but not for ever', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { stand } = open({ orderId: '812' }, [{ operation: 'GetProfilePhone', kind: 'hang' }]);
  await waitFor(() =>
    expect(stand.received.requests).toContainEqual(expect.objectContaining({ operation: 'GetProfilePhone' })),
  );
  await act(() => vi.advanceTimersByTimeAsync(2500));
  expect(screen.queryByTestId('profile-list')).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await screen.findByTestId('profile-list');
  vi.useRealTimers();
});

it('offers an order to the specialist', async () => {
  const { navigation } = open({ canCreateOrder: true });
  fireEvent.click(await screen.findByRole('button', { name: 'Предложить заказ' }));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: ROOT.TOLM_SCREEN,
      params: { fromSection: 'page_prep', chosenSpec: { id: '1001' } },
    }),
  );
});

it('shows that an order is being prepared, and prepares only one', async () => {
  let finish = () => {};
  const onCreateOrder = vi.fn(() => new Promise<void>((done) => (finish = done)));
  open({ canCreateOrder: true, onCreateOrder });
  const button = await screen.findByRole('button', { name: 'Предложить заказ' });
  fireEvent.click(button);
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBe('true'));
  await untilNextTap();
  fireEvent.click(button);
  expect(onCreateOrder).toHaveBeenCalledOnce();
  act(finish);
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBe('false'));
});

it('shows of a blocked specialist only that, and ways on', async () => {
  const events = vi.spyOn(analytics, 'registerEvent');
  const { openNames } = open({ profileId: '1026', fromSection: 'search', canCreateOrder: true });
  fireEvent.click(await screen.findByRole('button', { name: 'Создать новый заказ' }));
  await waitFor(() => expect(openNames()).toEqual([ROOT.TOLM_SCREEN]));
  const shown = events.mock.calls.filter(([name]) => name === 'page_prep_shown');
  expect(shown).toEqual([['page_prep_shown', { from_section: 'search' }, expect.anything()]]);
});

it('asks for the order again when the customer comes back to it, and for all else once', async () => {
  const { navigation, queryClient, stand } = open({ orderId: '812' });
  const asked = (operation: string) =>
    stand.received.requests.filter((request) => request.operation === operation).length;
  await screen.findByTestId('profile-list');
  const leaveAndReturn = async () => {
    await waitFor(() => expect(queryClient.isFetching()).toBe(0)); // a running request isn't repeated
    const orders = asked('OrderById');
    act(() => navigation.dispatch(StackActions.push(ROOT.SUPPORT_CHAT_SCREEN)));
    act(() => navigation.goBack());
    await waitFor(() => expect(asked('OrderById')).toBe(orders + 1));
  };
  await leaveAndReturn(); // until then, the customer's city may have loaded late and changed the response
  const profiles = asked('GetProfile');
  await leaveAndReturn();
  expect(asked('GetProfile')).toBe(profiles);
});
