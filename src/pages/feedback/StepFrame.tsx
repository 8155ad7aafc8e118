import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';

type StepFrameProps = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'> & {
  children: ReactNode;
};

/** One step of the form, using its full height. */
export const StepFrame = (props: StepFrameProps) => (
  <Animated.View {...props} style={useStyleSheet(sheet).frame} />
);

export const StepHeading = ({ children }: { children: string }) => (
  <DeprecatedHeading size="m" style={useStyleSheet(sheet).heading}>
    {children}
  </DeprecatedHeading>
);

const sheet = createStyleSheet(({ theme: { colors, grids } }) => ({
  /** The new step covers the old one. */
  frame: { ...StyleSheet.absoluteFill, backgroundColor: colors.g100 },
  heading: {
    marginHorizontal: grids.containerHorizontalText,
    marginBottom: grids.containerVerticalContent,
  },
}));
