import type { LogData, Logger } from '@core/logger';
import { showFailure, showSettingsAlert } from '@libs/uikit-rn';
import type { PickedPhoto } from '@platform/files';
import { permissions } from '@platform/permissions';
import { photoPicker } from './photoPicker';
import { createPhotoRequest, type PhotoRequest } from './photoRequest';

type Options = Partial<PhotoRequest>;
/** The result only contains several photos if the caller sets `multiple`. */
type Picked<Given> = PickedPhoto | ('multiple' extends keyof Given ? PickedPhoto[] : never);

const codeOf = (error: unknown) => (error as { code?: string } | undefined)?.code ?? '';

function logError(logger: Logger, error: unknown, text: string): void {
  if (/cancel|permission/i.test(codeOf(error))) return;
  logger.error(
    { tags: ['@toolkit', 'ImageCrop'], event: { action: 'imageCropError' }, error },
    `ImageCrop: ${text}`,
  );
}

const logSettingsFailure = (logger: Logger, logData: LogData) => (error: unknown) =>
  logger.error({ ...logData, error }, 'ImageCrop: Failed to open App Permissions Settings');

async function showCameraPermissionAlert(logger: Logger): Promise<void> {
  if ((await permissions.check('camera')) === 'granted') return;
  const logData = { event: { category: 'device', action: 'openSettings' } };
  showSettingsAlert('Разрешите доступ к камере', logSettingsFailure(logger, logData));
}

async function showImagesLibraryPermissionAlert(logger: Logger): Promise<void> {
  if ((await permissions.check('photos')) === 'granted') return;
  const logData = { event: { action: 'openSettings' }, tags: ['@device', 'ImageCrop'] };
  showSettingsAlert('Разрешите доступ к галерее', logSettingsFailure(logger, logData));
}

/** The camera may fail without saying that its permission is missing. */
const isDenied = async (code: string, permission?: 'camera'): Promise<boolean> =>
  code === 'E_NO_LIBRARY_PERMISSION' ||
  code === 'E_NO_CAMERA_PERMISSION' ||
  (permission !== undefined && (await permissions.check(permission)) !== 'granted');

type Source = {
  open: () => Promise<unknown>;
  /** What it can't be used without. */
  permission?: 'camera';
  /** Shown if picking fails for any reason other than a missing permission. */
  failure: string;
  showPermissionAlert: (logger: Logger) => Promise<void>;
  logText: string;
};

async function launch<Given extends Options>(
  { open, permission, failure, showPermissionAlert, logText }: Source,
  logger: Logger,
  onPermissionDenied?: () => void,
): Promise<Picked<Given> | undefined> {
  try {
    return (await open()) as Picked<Given>;
  } catch (error) {
    const code = codeOf(error);
    if (code === 'E_PICKER_CANCELLED') return undefined;
    if (!(await isDenied(code, permission))) showFailure(failure);
    else if (onPermissionDenied) onPermissionDenied();
    else await showPermissionAlert(logger);
    logError(logger, error, logText);
    return undefined;
  }
}

const launchCamera = <Given extends Options>(
  logger: Logger,
  options?: Given,
  onPermissionDenied?: () => void,
) =>
  launch<Given>(
    {
      open: () => photoPicker.openCamera(createPhotoRequest({ useFrontCamera: false, ...options })),
      permission: 'camera',
      failure: 'Не удалось сделать фото. Попробуйте ещё раз',
      showPermissionAlert: showCameraPermissionAlert,
      logText: 'Failed launchCamera request',
    },
    logger,
    onPermissionDenied,
  );

const launchImageLibrary = <Given extends Options>(
  logger: Logger,
  options?: Given,
  onPermissionDenied?: () => void,
) =>
  launch<Given>(
    {
      open: () => photoPicker.openPicker(createPhotoRequest({ ...options })),
      failure: 'Не удалось открыть фото. Попробуйте выбрать другое',
      showPermissionAlert: showImagesLibraryPermissionAlert,
      logText: 'Failed launchImageLibrary request',
    },
    logger,
    onPermissionDenied,
  );

/**
 * Takes or picks photos, and crops them if requested. Resolves to undefined if there are none, whatever the reason.
 * By default, a missing permission shows an alert that leads to the phone's settings; `onPermissionDenied` replaces
 * it.
 */
export const ImageCrop = { launchCamera, launchImageLibrary };
