export type AlertContent = {
  title: string;
  message?: string;
  positiveButtonText: string;
  onPressPositiveButton?: () => void;
  /** "Отмена" unless given. */
  negativeButtonText?: string;
  onPressNegativeButton?: () => void;
};
