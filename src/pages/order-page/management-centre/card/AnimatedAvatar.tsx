import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeInRight, FadeOutLeft, LinearTransition } from 'react-native-reanimated';
import { Avatar, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { ANIMATION_DURATION } from '../constants';

// In a browser, other animations would lay the avatars over the text below.
const appearing = FadeInRight.duration(ANIMATION_DURATION);
const leaving = FadeOutLeft.duration(ANIMATION_DURATION);
const moving = LinearTransition.duration(ANIMATION_DURATION);

type AnimatedAvatarProps = { profileAvatar: string; isClosing: boolean; style: StyleProp<ViewStyle> };

export function AnimatedAvatar({ profileAvatar, isClosing, style }: AnimatedAvatarProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View
      entering={appearing}
      exiting={isClosing ? undefined : leaving}
      layout={moving}
      style={[styles.avatar, style]}
    >
      <Avatar size="s" circled img={{ uri: profileAvatar }} />
    </Animated.View>
  );
}

const sheet = createStyleSheet(() => ({ avatar: { zIndex: 1 } }));
