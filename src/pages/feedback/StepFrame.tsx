import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';

type StepFrameProps = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'> & {
  heading: string;
  children: ReactNode;
};

/** One step of the form, over the whole height. */
export function StepFrame({ heading, children, ...moves }: StepFrameProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View {...moves} style={StyleSheet.absoluteFill}>
      <DeprecatedHeading size="m" style={styles.heading}>
        {heading}
      </DeprecatedHeading>
      {children}
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  heading: {
    marginHorizontal: grids.containerHorizontalText,
    marginBottom: grids.containerVerticalContent,
  },
}));
