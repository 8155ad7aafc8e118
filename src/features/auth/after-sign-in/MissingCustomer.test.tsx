import { screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { keyValue } from '@platform/storage';
import { openScreen } from '../../../../tests/openScreen';
import type { AuthParams } from '../authParams';
import { AuthAppProvider } from '../flow/AuthAppProvider';
import { AddPhotoScreen } from './AddPhotoScreen';
import { MicroProfileScreen } from './MicroProfileScreen';
import { PermissionsRequestScreen } from './PermissionsRequestScreen';

const { HOME } = SCREENS.AUTH;

it.each([
  ['a photo', AddPhotoScreen],
  ['permissions', PermissionsRequestScreen],
  ['their profile', MicroProfileScreen],
])('begins the sign-in anew, instead of asking a visitor about %s', async (_what, Step) => {
  const { openNames } = openScreen(
    (props) => (
      <AuthAppProvider authParams={{} as AuthParams}>
        <Step {...props} />
      </AuthAppProvider>
    ),
    { isSignedIn: false, others: (Stack) => <Stack.Screen name={HOME} getComponent={() => () => null} /> },
  );
  await screen.findByText('Ещё чуть-чуть...');
  expect(screen.queryByRole('button')).toBeNull();
  await waitFor(() => expect(openNames()).toEqual([HOME]));
  expect(await keyValue.get('ABANDONED_AUTH_FLOW_SCREEN_VALUE')).toBe(HOME);
});
