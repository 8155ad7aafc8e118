import { Alert } from 'react-native';
import type { AlertContent } from './alertContent';

/** The system's own alert, with a button that does something and one that only closes it. */
export function showAlert({ title, message, positiveButtonText, onPressPositiveButton }: AlertContent): void {
  Alert.alert(title, message, [
    { text: 'Отмена', style: 'cancel' },
    { text: positiveButtonText, onPress: () => onPressPositiveButton?.() },
  ]);
}
