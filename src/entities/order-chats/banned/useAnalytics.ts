import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import type { BannedProfile } from './useBannedProfileObserver';

type Options = {
  profile: BannedProfile;
  orderId?: string;
  /** Where the customer sees the warning. */
  fromSection: string;
  onlineStatusText?: string | null;
};

/** Events for what the customer sees and does when a specialist is blocked. */
export function useAnalytics({ profile, orderId, fromSection, onlineStatusText }: Options) {
  const payload = {
    order_id: orderId,
    prep_id: profile.id,
    prep_has_photo: Boolean(profile.avatar),
    prep_online_status: onlineStatusText ?? '',
    prep_reviews_count: profile.reviewsCount,
    from_section: fromSection,
  };
  return {
    onBannedProfileShown: usePersistCallback(() => registerEvent('banned_prep_shown', payload)),
    onBannedProfileActionClicked: usePersistCallback((action_id: string) =>
      registerEvent('banned_prep_action_clicked', { ...payload, action_id }),
    ),
  };
}
