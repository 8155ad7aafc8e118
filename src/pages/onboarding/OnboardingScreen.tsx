import { View } from 'react-native';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { useStatusBarStyle, useWindowInsets } from '@libs/uikit-rn';
import { useOnboardingAnalytics } from '@widgets/onboarding-block';
import { Stories, STORIES_BACKGROUND_COLOR } from './stories';
import { whatIsNew } from './whatIsNew';

export type OnboardingParams = {
  /** Where the stories were opened from, for analytics. */
  fromSection: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.ONBOARDING]: OnboardingParams;
  }
}

/** Shows customers of the previous app what is new. */
export function OnboardingScreen({ navigation }: ScreenProps) {
  const { fromSection } = useVeltoRoute<typeof SCREENS.ROOT.ONBOARDING>().params;
  const { top, bottom } = useWindowInsets();
  const { trackEvent } = useOnboardingAnalytics();
  useStatusBarStyle({ barStyle: 'light-content', animated: true });

  const track = (what: 'shown' | 'skipped' | 'canceled', index: number) =>
    trackEvent(`vovero_stories_${what}`, { from_section: fromSection, page_number: index + 1 });

  return (
    <View
      style={{ flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: STORIES_BACKGROUND_COLOR }}
    >
      <Stories
        stories={whatIsNew}
        onClose={(index, isCompleted) => {
          navigation.goBack();
          if (!isCompleted) track('canceled', index);
        }}
        onSkip={(index) => track('skipped', index)}
        onLoad={(index) => track('shown', index)}
      />
    </View>
  );
}
