import type { Logger } from '@core/logger';
import { showSettingsAlert } from '@libs/uikit-rn';
import { getCurrentPosition, type Position, type PositionOptions } from '@platform/location';
import { permissions } from '@platform/permissions';

const defaults: PositionOptions = { enableHighAccuracy: true, timeout: 5000, maximumAge: 10_000 };

type Request = {
  options?: Partial<PositionOptions>;
  logger: Logger;
  onPermissionRequested?: () => void;
  onPermissionRequestedSuccessfully?: () => void;
};

/** The device's position, or undefined if it is unknown or not permitted. */
export async function getCurrentGeolocation({
  options,
  logger,
  onPermissionRequested,
  onPermissionRequestedSuccessfully,
}: Request): Promise<Position | undefined> {
  if (!(await checkGeolocationPermission(logger, onPermissionRequested))) return undefined;
  onPermissionRequestedSuccessfully?.();
  try {
    return await getCurrentPosition({ ...defaults, ...options });
  } catch (error) {
    logger.error(
      { error, tags: ['@toolkit', 'GeolocationService'], event: { action: 'getCurrentGeolocation' } },
      'Geolocation: Failed define current position',
    );
    return undefined;
  }
}

async function checkGeolocationPermission(logger: Logger, onRequested?: () => void): Promise<boolean> {
  onRequested?.();
  // A device that can't even ask has no settings to open.
  const answer = await permissions.askForLocation().catch(() => undefined);
  if (answer && answer !== 'granted')
    showSettingsAlert('Разрешите доступ к геопозиции', (error) =>
      logger.error(
        { error, event: { category: 'device', action: 'openSettings' } },
        'Geolocation: Failed to open App Permissions Settings for location request',
      ),
    );
  return answer === 'granted';
}
