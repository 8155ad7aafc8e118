import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import type { ProfileMainParams } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import type { Fault } from '../../../stand/faults';
import { openScreen } from '../../../tests/openScreen';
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

it('loads a profile anew that could not be loaded', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  open({}, [{ operation: 'GetProfile', kind: 'status', status: 500 }]);
  fireEvent.click(await screen.findByRole('button', { name: 'Попробовать ещё раз' }));
  await screen.findByTestId('profile-list');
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
