import { Alert } from 'react-native';
import type { AlertContent } from './alertContent';

/** The system's alert with two buttons: one for the action, and one that usually just closes it. */
export function showAlert({
  title,
  message,
  positiveButtonText,
  onPressPositiveButton,
  negativeButtonText = 'Отмена',
  onPressNegativeButton,
}: AlertContent): void {
  Alert.alert(title, message, [
    { text: negativeButtonText, style: 'cancel', onPress: () => onPressNegativeButton?.() },
    { text: positiveButtonText, onPress: () => onPressPositiveButton?.() },
  ]);
}
