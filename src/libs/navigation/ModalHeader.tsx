import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { useWindowInsets } from '@libs/uikit-rn/insets';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn/theme';
import { MODAL_HEADER_HANDLER, useScreenBreakpoint } from '@libs/uikit-rn/tokens';

const { HEIGHT, WIDTH, BORDER_RADIUS, TOP_ALIGN } = MODAL_HEADER_HANDLER;
type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const Header = ({ color, children }: { color?: string; children?: ReactNode }) => (
  <View style={{ height: 40, paddingTop: TOP_ALIGN, alignItems: 'center', backgroundColor: color }}>
    {children}
  </View>
);

/** The grabber of a screen that closes with a swipe. */
export const HeaderPicker = () => <View style={useStyleSheet(sheet).grabber} />;

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  grabber: {
    height: HEIGHT,
    width: WIDTH,
    borderRadius: BORDER_RADIUS,
    backgroundColor: colors.g400,
    opacity: 0.5,
  },
}));

export const SubscreenHeader = () => (
  <Header>
    <HeaderPicker />
  </Header>
);

export function useSafeAreaViewHeaderHeight(): { height: number } {
  const { top } = useWindowInsets();
  const gap = useScreenBreakpoint() === 's' ? 8 : 4;
  return { height: (top || StatusBar.currentHeight || 28) + TOP_ALIGN + gap };
}

export function SafeHeader({ children, style }: Props) {
  const { height } = useSafeAreaViewHeaderHeight();
  return (
    <View pointerEvents="box-none" style={[{ paddingTop: height, alignItems: 'center' }, style]}>
      {children}
    </View>
  );
}

/** Drawn on top of the screen's content. */
export const UnsafeHeader = ({ children, style }: Props) => (
  <SafeHeader style={[{ position: 'absolute', top: 0, width: '100%' }, style]}>{children}</SafeHeader>
);
