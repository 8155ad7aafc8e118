import { createContext, type ReactNode, useContext, useMemo } from 'react';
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

export function useWindowAdditionalInsetsData(): AdditionalInsets {
  const insets = useContext(WindowAdditionalInsetsContext);
  if (!insets) throw new Error('Undefined WindowAdditionalInsetsContext');
  return insets;
}
