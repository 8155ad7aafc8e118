import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useClient } from '@entities/client';
import { startNotifee } from '@entities/photo-upload';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';

/**
 * Mounted after the app has started. Nothing is lost until then: the system remembers pressed notifications, and
 * the device remembers unfinished uploads.
 */
export function UploadNotifications() {
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  const customerId = useClient().data?.id;
  const start = usePersistCallback(() => void startNotifee({ wizardSessionFilesUpload: sessionFilesUpload }));
  // Runs again for each customer, because only their own uploads may continue.
  useEffect(start, [customerId, start]);
  return null;
}
