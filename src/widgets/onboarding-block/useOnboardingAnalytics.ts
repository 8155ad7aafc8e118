import { useCallback } from 'react';
import { registerEvent } from '@core/analytics';
import { useClient } from '@entities/client';

const fromMainScreen = { from_section: 'main_screen' };
const stories = { stories_type: 'onboarding' };

/** These override the caller's fields. */
const addedFields: Partial<Record<string, object>> = {
  vovero_onboarding_shown: fromMainScreen,
  vovero_onboarding_banner_shown: fromMainScreen,
  vovero_stories_shown: stories,
  vovero_stories_skipped: stories,
  vovero_stories_canceled: stories,
};

/** For everything that introduces the app to customers of the previous one. */
export function useOnboardingAnalytics() {
  const clientId = useClient({ notifyOnChangeProps: ['data'] }).data?.id ?? '';
  const trackEvent = useCallback(
    (name: string, payload: object) =>
      registerEvent(name, { ...payload, ...addedFields[name], kk_id: clientId }),
    [clientId],
  );
  return { trackEvent };
}
