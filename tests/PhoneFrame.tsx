// For component tests: provides what screens need from the phone.
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider, WindowAdditionalInsetsProvider } from '@libs/uikit-rn';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const noMore = {
  insetAndroidWithNavigationBar: 0,
  insetAndroidWithGestureBar: 0,
  insetAndroidWithoutBars: 0,
  insetIOSWithBottomBar: 0,
  insetIOSWithoutBars: 0,
};

export const PhoneFrame = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <WindowAdditionalInsetsProvider {...noMore}>
      <ThemeProvider>{children}</ThemeProvider>
    </WindowAdditionalInsetsProvider>
  </SafeAreaProvider>
);
