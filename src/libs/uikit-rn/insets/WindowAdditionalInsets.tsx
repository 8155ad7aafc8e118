import { createContext, type ReactNode, useMemo } from 'react';
import { useRequired } from '@core/requiredContext';
import type { AdditionalInsets } from './barState';

const WindowAdditionalInsetsContext = createContext<AdditionalInsets | undefined>(undefined);

export function WindowAdditionalInsetsProvider({
  insetAndroidWithNavigationBar,
  insetAndroidWithGestureBar,
  insetAndroidWithoutBars,
  insetIOSWithBottomBar,
  insetIOSWithoutBars,
  children,
}: AdditionalInsets & { children?: ReactNode }) {
  const insets = useMemo(
    () => ({
      insetAndroidWithNavigationBar,
      insetAndroidWithGestureBar,
      insetAndroidWithoutBars,
      insetIOSWithBottomBar,
      insetIOSWithoutBars,
    }),
    [
      insetAndroidWithNavigationBar,
      insetAndroidWithGestureBar,
      insetAndroidWithoutBars,
      insetIOSWithBottomBar,
      insetIOSWithoutBars,
    ],
  );
  return <WindowAdditionalInsetsContext value={insets}>{children}</WindowAdditionalInsetsContext>;
}

export const useWindowAdditionalInsetsData = () =>
  useRequired(WindowAdditionalInsetsContext, 'Undefined WindowAdditionalInsetsContext');
