export { OnboardingBlock } from './OnboardingBlock';
export { useOnboardingAnalytics } from './useOnboardingAnalytics';
