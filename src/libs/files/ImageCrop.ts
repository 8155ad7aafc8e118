import type { LogData, Logger } from '@core/logger';
import { showAlert, showFailure } from '@libs/uikit-rn';
import type { PickedPhoto } from '@platform/files';
import { permissions } from '@platform/permissions';
import { photoPicker } from './photoPicker';
import { createPhotoRequest, type PhotoRequest } from './photoRequest';

type Options = Partial<PhotoRequest>;
/** Several photos are possible only if the caller sets `multiple`. */
type Picked<Given> = PickedPhoto | ('multiple' extends keyof Given ? PickedPhoto[] : never);

const codeOf = (error: unknown) => (error as { code?: string } | undefined)?.code ?? '';

function logError(logger: Logger, error: unknown, text: string): void {
  if (/cancel|permission/i.test(codeOf(error))) return;
  logger.error(
    { tags: ['@toolkit', 'ImageCrop'], event: { action: 'imageCropError' }, error },
    `ImageCrop: ${text}`,
  );
}

function showSettingsAlert(title: string, logger: Logger, logData: LogData): void {
  showAlert({
    title,
    message: 'Это можно сделать в настройках устройства',
    positiveButtonText: 'Настройки',
    onPressPositiveButton: () =>
      void permissions
        .openSettings()
        .catch((error: unknown) =>
          logger.error({ ...logData, error }, 'ImageCrop: Failed to open App Permissions Settings'),
        ),
  });
}

async function showCameraPermissionAlert(logger: Logger): Promise<void> {
  if ((await permissions.check('camera')) === 'granted') return;
  showSettingsAlert('Разрешите доступ к камере', logger, {
    event: { category: 'device', action: 'openSettings' },
  });
}

async function showImagesLibraryPermissionAlert(logger: Logger): Promise<void> {
  if ((await permissions.check('photos')) === 'granted') return;
  showSettingsAlert('Разрешите доступ к галерее', logger, {
    event: { action: 'openSettings' },
    tags: ['@device', 'ImageCrop'],
  });
}

/** Every failure except cancelling is treated as a missing permission. */
async function launchCamera<Given extends Options>(
  logger: Logger,
  options?: Given,
  onPermissionDenied?: () => void,
): Promise<Picked<Given> | undefined> {
  try {
    const request = createPhotoRequest({ useFrontCamera: false, ...options });
    return (await photoPicker.openCamera(request)) as Picked<Given>;
  } catch (error) {
    if (codeOf(error) === 'E_PICKER_CANCELLED') return undefined;
    if (onPermissionDenied) onPermissionDenied();
    else await showCameraPermissionAlert(logger);
    logError(logger, error, 'Failed launchCamera request');
    return undefined;
  }
}

async function launchImageLibrary<Given extends Options>(
  logger: Logger,
  options?: Given,
  onPermissionDenied?: () => void,
): Promise<Picked<Given> | undefined> {
  try {
    return (await photoPicker.openPicker(createPhotoRequest({ ...options }))) as Picked<Given>;
  } catch (error) {
    const code = codeOf(error);
    if (code === 'E_PICKER_CANCELLED') return undefined;
    if (code !== 'E_NO_LIBRARY_PERMISSION' && code !== 'E_NO_CAMERA_PERMISSION') {
      showFailure('Не удалось открыть фото. Попробуйте выбрать другое');
      logError(logger, error, 'Failed launchImageLibrary request');
    } else if (onPermissionDenied) onPermissionDenied();
    else await showImagesLibraryPermissionAlert(logger);
    return undefined;
  }
}

/**
 * Photos from the camera or the library, cropped on request. Undefined if none was picked, for whatever reason.
 * `onPermissionDenied` replaces the alert that leads to the phone's settings.
 */
export const ImageCrop = { launchCamera, launchImageLibrary };
