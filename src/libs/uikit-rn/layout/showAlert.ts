import { Alert } from 'react-native';
import type { AlertContent } from './alertContent';

/** The system's own alert, with a button that does something and one that usually only closes it. */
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
