export type AlertContent = {
  title: string;
  message?: string;
  positiveButtonText: string;
  onPressPositiveButton?: () => void;
};
