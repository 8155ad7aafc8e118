import { permissions } from '@platform/permissions';
import { showAlert } from './showAlert';

/** For a permission that was refused: from then on only the system's settings can give it. */
export const showSettingsAlert = (title: string, onFailure: (error: unknown) => void): void =>
  showAlert({
    title,
    message: 'Это можно сделать в настройках устройства',
    positiveButtonText: 'Настройки',
    onPressPositiveButton: () => void permissions.openSettings().catch(onFailure),
  });
