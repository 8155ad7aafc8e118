import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { AboutYourself } from './AboutYourself';

export const createProfileAboutYourselfStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.PROFILE.ABOUT_YOURSELF}
    getComponent={() => AboutYourself}
    options={bottomSheetOptions}
  />
);
