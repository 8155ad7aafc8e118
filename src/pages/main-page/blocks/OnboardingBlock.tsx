import { IntersectionObserver } from '@libs/uikit-rn';
import { OnboardingBlock as Banner, useOnboardingAnalytics } from '@widgets/onboarding-block';

export function OnboardingBlock({ onPress }: { onPress: () => void }) {
  const { trackEvent } = useOnboardingAnalytics();
  return (
    <IntersectionObserver onVisible={() => trackEvent('vovero_onboarding_banner_shown', {})}>
      <Banner onPress={onPress} />
    </IntersectionObserver>
  );
}
