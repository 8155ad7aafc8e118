import type { ReactElement } from 'react';
import { Platform, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { leaveScreen, type LeavableScreen } from './hardwareBack';

type ScreenLayout = LeavableScreen & { children: ReactElement };

/**
 * Most screens close with a swipe and have no button for it. VoiceOver keeps that swipe for itself, and has a
 * gesture for going back instead. Android has a button.
 */
const EscapableScreen = ({ children, ...screen }: ScreenLayout) => (
  // React Native would leave out a view that draws nothing.
  <View collapsable={false} onAccessibilityEscape={() => leaveScreen(screen)} style={{ flex: 1 }}>
    {children}
  </View>
);

/** On phones, screen readers skip covered screens automatically. */
export const layOutScreen =
  Platform.OS === 'ios' ? (props: ScreenLayout) => <EscapableScreen {...props} /> : undefined;

/** Phones don't need to know which screens are covered. */
export function useCoversScreens(_settings: {
  routeKey: string;
  isOpen: boolean;
  pull: SharedValue<number>;
}): void {}
