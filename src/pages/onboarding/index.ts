export { createOnboardingScreenStack } from './createOnboardingScreenStack';
