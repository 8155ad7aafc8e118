import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { STATUS_HEIGHT } from '../layout';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
type StatusProps = {
  titleIcon?: ReactNode;
  topTitle?: ReactNode;
  topTitleStyle?: AnimatedViewProps['style'];
  topTitleEntering?: AnimatedViewProps['entering'];
  /** For example a layout handler. */
  topTitleProps?: AnimatedViewProps;
  bottomTitle?: ReactNode;
  bottomTitleStyle?: AnimatedViewProps['style'];
  bottomTitleEntering?: AnimatedViewProps['entering'];
  bottomTitleProps?: AnimatedViewProps;
};

/** A line with an icon and one of two titles. Both titles have the same position. */
export function Status({ titleIcon, topTitle, bottomTitle, ...titles }: StatusProps) {
  const place = [styles.title, Boolean(titleIcon) && styles.afterIcon];
  return (
    <View style={styles.row}>
      {titleIcon}
      <Animated.View
        {...titles.topTitleProps}
        entering={titles.topTitleEntering}
        style={[place, titles.topTitleStyle]}
      >
        {topTitle}
      </Animated.View>
      <Animated.View
        {...titles.bottomTitleProps}
        entering={titles.bottomTitleEntering}
        style={[place, titles.bottomTitleStyle]}
      >
        {bottomTitle}
      </Animated.View>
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
