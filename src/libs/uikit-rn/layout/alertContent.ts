export type AlertContent = {
  title: string;
  message?: string;
  positiveButtonText: string;
  onPressPositiveButton?: () => void;
  /** "Отмена" by default. */
  negativeButtonText?: string;
  onPressNegativeButton?: () => void;
};
