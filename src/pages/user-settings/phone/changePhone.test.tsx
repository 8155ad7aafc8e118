import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { logger } from '@core/logger';
import { fetchLoginUrl, fetchWithAuthentication } from '@core/network';
import { AuthAppProvider, type AuthParams } from '@features/auth';
import { SCREENS } from '@libs/navigation';
import { KeyboardProvider } from '@platform/keyboard';
import { openScreen } from '../../../../tests/openScreen';
import { untilNextTap } from '../../../../tests/taps';
import { createUserSettingsStack } from '../createUserSettingsStack';

const { CHANGE_PHONE, STACK } = SCREENS.USER_SETTINGS;

const authParams = {
  logger,
  baseUrl: 'http://stand/brel/v2',
  fetchOptions: { fetcher: fetchWithAuthentication, loginUrlFetcher: fetchLoginUrl },
} as AuthParams;

function openChange() {
  const opened = openScreen(() => null, {
    others: (Stack) => (
      <Stack.Group
        screenLayout={({ children }) => (
          <KeyboardProvider>
            <AuthAppProvider authParams={authParams}>{children}</AuthAppProvider>
          </KeyboardProvider>
        )}
      >
        {createUserSettingsStack(Stack)}
      </Stack.Group>
    ),
  });
  act(() => opened.navigation.navigate(STACK));
  act(() => opened.navigation.navigate(CHANGE_PHONE));
  return opened;
}

it('replaces the number once it is free and its code is right, and the settings show it', async () => {
  const { world, openNames } = openChange();
  world.customers.push({ ...world.customers[0]!, id: '43', phone: '79012345678' });
  const field = await screen.findByTestId<HTMLInputElement>('auth_phone');
  fireEvent.focus(field);
  const enter = (value: string) => fireEvent.change(field, { target: { value } });
  const confirm = () => fireEvent.click(screen.getByRole('button', { name: 'Подтвердить' }));

  enter('');
  expect(field.value).toBe('');
  enter('9');
  expect(field.value).toBe('+7 9');
  enter('+7 901 234 56 78');
  confirm();
  await screen.findByText('Этот номер уже занят');
  await untilNextTap();
  enter('+7 901 234 56 79');
  confirm();

  const code = await screen.findByTestId('auth_pin_input');
  fireEvent.change(code, { target: { value: world.codes.at(-1)!.code } });
  await screen.findByText('+7 901 234-56-79');
  await waitFor(() => expect(openNames()?.at(-1)).toBe(STACK));
});
