export { createOnboardingScreenStack } from './createOnboardingScreenStack';
export { OnboardingBottomSheet } from './OnboardingBottomSheet';
export { OnboardingScreen } from './OnboardingScreen';
