import { useState } from 'react';
import {
  createNavigatorWithErrorBoundary,
  slideScreenOptions,
  USER_SETTINGS_SCREENS,
  useScreenRemoval,
} from '@libs/navigation';
import { ChangeEmailScreen } from './ChangeEmailScreen';
import { CloseSheetContext } from './CloseSheetContext';
import { EnterEmailScreen } from './EnterEmailScreen';

const { EMAIL, ENTER_EMAIL } = USER_SETTINGS_SCREENS;

/** Everything about the customer's email address, in a sheet. */
export function ChangeEmailStack() {
  const [Stack] = useState(createNavigatorWithErrorBoundary);
  return (
    <CloseSheetContext value={useScreenRemoval()}>
      <Stack.Navigator initialRouteName={EMAIL} screenOptions={{ headerShown: false }}>
        <Stack.Screen name={EMAIL} getComponent={() => ChangeEmailScreen} />
        <Stack.Screen name={ENTER_EMAIL} getComponent={() => EnterEmailScreen} options={slideScreenOptions} />
      </Stack.Navigator>
    </CloseSheetContext>
  );
}
