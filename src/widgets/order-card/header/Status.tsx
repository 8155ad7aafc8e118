import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { STATUS_HEIGHT } from '../layout';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
type StatusProps = {
  titleIcon?: ReactNode;
  topTitle?: ReactNode;
  /** The style and layout handler of each title. Both titles have the same position. */
  topTitleProps?: AnimatedViewProps;
  bottomTitle?: ReactNode;
  bottomTitleProps?: AnimatedViewProps;
};

/** A line with an icon and one of two titles. */
export function Status({ titleIcon, topTitle, topTitleProps, bottomTitle, bottomTitleProps }: StatusProps) {
  const smallTitle = (title: ReactNode, { style, ...props }: AnimatedViewProps = {}) => (
    <Animated.View {...props} style={[styles.title, Boolean(titleIcon) && styles.afterIcon, style]}>
      {title}
    </Animated.View>
  );
  return (
    <View style={styles.row}>
      {titleIcon}
      {smallTitle(topTitle, topTitleProps)}
      {smallTitle(bottomTitle, bottomTitleProps)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '80%',
    height: STATUS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
  },
  title: { position: 'absolute', left: 0, right: 0 },
  afterIcon: { left: 32 },
});
