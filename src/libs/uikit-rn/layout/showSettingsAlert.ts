import { permissions } from '@platform/permissions';
import { showAlert } from './showAlert';

/** For a permission that was denied, which can then only be granted in the system's settings. */
export const showSettingsAlert = (title: string, onFailure: (error: unknown) => void): void =>
  showAlert({
    title,
    message: 'Это можно сделать в настройках устройства',
    positiveButtonText: 'Настройки',
    onPressPositiveButton: () => void permissions.openSettings().catch(onFailure),
  });
