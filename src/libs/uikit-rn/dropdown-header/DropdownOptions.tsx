import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet } from '../theme';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
type DropdownOptionsProps = Pick<AnimatedViewProps, 'entering' | 'onLayout' | 'children'> & {
  optionsStyle?: AnimatedViewProps['style'];
  containerStyle?: AnimatedViewProps['style'];
};

/** The rows of a header's menu. */
export function DropdownOptions({ optionsStyle, containerStyle, ...props }: DropdownOptionsProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View pointerEvents="box-none" style={containerStyle}>
      <Animated.View {...props} pointerEvents="box-none" style={[styles.options, optionsStyle]} />
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  options: {
    position: 'absolute',
    width: '100%',
    alignItems: 'flex-end',
    paddingHorizontal: grids.containerHorizontalContent,
  },
}));
