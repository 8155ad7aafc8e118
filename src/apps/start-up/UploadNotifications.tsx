import { useMount } from '@core/hooks';
import { startNotifee } from '@entities/photo-upload';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';

/** Can wait for the app's start: the system keeps what was pressed, and the device what has still to be uploaded. */
export function UploadNotifications() {
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  useMount(() => void startNotifee({ wizardSessionFilesUpload: sessionFilesUpload }));
  return null;
}
