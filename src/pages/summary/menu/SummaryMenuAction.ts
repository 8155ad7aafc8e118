import type { ReactNode } from 'react';
import type { ColorToken } from '@libs/uikit-rn';

/** A row of a summary's menu. */
export type SummaryMenuAction = {
  label: string;
  icon: ReactNode;
  textColor?: ColorToken;
  testID?: string;
  handler: () => void;
};
