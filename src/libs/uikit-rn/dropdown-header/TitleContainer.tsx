import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { TOKENS } from '../tokens';

const { containerHorizontalContent, containerVerticalContent } = TOKENS.grid;

/** The padding around a title, with room for the menu button on the right. */
export const TITLE_CONTAINER_PADDINGS = {
  left: containerHorizontalContent,
  right: 56,
  vertical: containerVerticalContent,
};

export const TitleContainer = ({ style, ...props }: ComponentProps<typeof Animated.View>) => (
  <Animated.View {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: {
    marginVertical: TITLE_CONTAINER_PADDINGS.vertical,
    paddingLeft: TITLE_CONTAINER_PADDINGS.left,
    paddingRight: TITLE_CONTAINER_PADDINGS.right,
  },
});
