import { type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { ComplainAboutReviewScreen } from './ComplainAboutReviewScreen';

export const createComplainAboutReviewStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.PROFILE.COMPLAIN_ABOUT_REVIEW}
    getComponent={() => ComplainAboutReviewScreen}
    options={subScreenOptions()}
  />
);
