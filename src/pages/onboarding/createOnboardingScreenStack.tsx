import {
  bottomSheetOptions,
  fillingCard,
  type RootNavigator,
  SCREENS,
  subScreenOptions,
} from '@libs/navigation';
import { OnboardingBottomSheet } from './OnboardingBottomSheet';
import { OnboardingScreen } from './OnboardingScreen';

const { ROOT } = SCREENS;

/** The stories fill the window, and can't be closed with a swipe. */
const storiesOptions = {
  ...subScreenOptions(),
  headerShown: false,
  cardStyle: fillingCard,
  gestureResponseDistance: 0,
};

export const createOnboardingScreenStack = (Stack: RootNavigator) => [
  <Stack.Screen
    key={ROOT.ONBOARDING}
    name={ROOT.ONBOARDING}
    getComponent={() => OnboardingScreen}
    options={storiesOptions}
  />,
  <Stack.Screen
    key={ROOT.ONBOARDING_BOTTOM_SHEET}
    name={ROOT.ONBOARDING_BOTTOM_SHEET}
    getComponent={() => OnboardingBottomSheet}
    options={bottomSheetOptions}
  />,
];
