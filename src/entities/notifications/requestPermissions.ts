import { registerEvent } from '@core/analytics';
import { logger } from '@core/logger';
import { notifications } from '@platform/notifications';

const source = { from_section: 'auth' };

/** Asks for the notification permission and reports the answer. Never fails: the customer goes on in any case. */
export async function requestPermissions(): Promise<void> {
  try {
    registerEvent('push_permission_requested', source);
    await notifications.askPermission();
    const permission = await notifications.getPermission();
    if (permission === 'granted') registerEvent('push_permission_success', source);
    if (permission === 'blocked') registerEvent('push_permission_refused', source);
  } catch (error) {
    logger.error(
      { error, tags: ['@device', '#auth'], event: { action: 'requestTrackingOrNotifications' } },
      'Fail to request notifications/tracking',
    );
  }
}
