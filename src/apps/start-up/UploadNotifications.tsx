import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useClient } from '@entities/client';
import { startNotifee } from '@entities/photo-upload';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';

/** Can wait for the app's start: the system keeps what was pressed, and the device what has still to be uploaded. */
export function UploadNotifications() {
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  const customerId = useClient().data?.id;
  const start = usePersistCallback(() => void startNotifee({ wizardSessionFilesUpload: sessionFilesUpload }));
  // For each customer anew: only their own uploads go on.
  useEffect(start, [customerId, start]);
  return null;
}
