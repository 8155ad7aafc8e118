import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useClient } from '@entities/client';
import { startNotifee } from '@entities/photo-upload';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';

/**
 * Mounted after the app's start. Nothing is lost by then: the system remembers what was pressed, and the device what
 * has still to be uploaded.
 */
export function UploadNotifications() {
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  const customerId = useClient().data?.id;
  const start = usePersistCallback(() => void startNotifee({ wizardSessionFilesUpload: sessionFilesUpload }));
  // Again for each customer, because only their own uploads may go on.
  useEffect(start, [customerId, start]);
  return null;
}
