import { type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { ComplainAboutProfileScreen } from './ComplainAboutProfileScreen';

export const createComplainAboutProfileStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE}
    getComponent={() => ComplainAboutProfileScreen}
    options={subScreenOptions()}
  />
);
