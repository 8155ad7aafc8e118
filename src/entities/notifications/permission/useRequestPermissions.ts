import { attempt } from '@core/logger';
import { tracking } from '@platform/tracking';
import { usePushNotificationsContext } from '../registration/PushNotificationsProvider';
import {
  trackIdfaTrackingPreliminaryAgreed,
  trackIdfaTrackingRefused,
  trackIdfaTrackingSuccess,
  trackPushPermissionRefused,
  trackPushPermissionRequested,
  trackPushPermissionSuccess,
} from './permissionTrackers';
import { useRequestTrackingIOS } from './useRequestTrackingIOS';

/**
 * Asks for one permission after another. Always calls `onSuccess` at the end, whatever the customer answers and
 * whatever fails.
 */
export function useRequestPermissions({ onSuccess }: { onSuccess: () => void }) {
  const isAvailableTracking = tracking.isAvailable();
  const [isRequesting, requestTracking] = useRequestTrackingIOS();
  const push = usePushNotificationsContext();

  async function askForNotifications(): Promise<void> {
    trackPushPermissionRequested();
    const permission = await push.requestPermissions();
    if (permission === 'granted') trackPushPermissionSuccess();
    if (permission === 'blocked') trackPushPermissionRefused();
  }

  async function askForTracking(): Promise<void> {
    const permission = await requestTracking();
    if (permission === 'blocked') trackIdfaTrackingRefused();
    if (permission !== 'granted') return;
    trackIdfaTrackingPreliminaryAgreed();
    trackIdfaTrackingSuccess({ idfa: tracking.getAdvertisingId() ?? '' });
  }

  async function requestPermissions(): Promise<void> {
    await attempt(
      async () => {
        await askForNotifications();
        if (isAvailableTracking) await askForTracking();
      },
      { tags: ['@device', '#auth'], event: { action: 'requestTrackingOrNotifications' } },
      'Fail to request notifications/tracking',
    );
    onSuccess();
  }
  return { isRequesting, isAvailableTracking, requestPermissions };
}
