import type { ComponentProps, ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { AbovePanel } from '@platform/masked';

type HeaderMaskProps = Omit<ComponentProps<typeof Animated.View>, 'children'> & {
  borderRadius?: number;
  children: ReactNode;
};

/** Clips the bottom of a header along the round corners of the panel on top of it. */
export const HeaderMask = ({ borderRadius = 20, children, ...props }: HeaderMaskProps) => (
  <Animated.View {...props} pointerEvents="none">
    <AbovePanel radius={borderRadius}>{children}</AbovePanel>
  </Animated.View>
);
