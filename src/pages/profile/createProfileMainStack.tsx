import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { Profile } from './Profile';

export const createProfileMainStack = (Stack: RootNavigator) => (
  <Stack.Screen name={SCREENS.PROFILE.MAIN} getComponent={() => Profile} options={bottomSheetOptions} />
);
