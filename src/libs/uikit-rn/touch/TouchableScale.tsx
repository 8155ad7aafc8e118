import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
const press = { duration: 100, easing: Easing.out(Easing.ease) };

type TouchableScaleProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** How large the content is while it is pressed. */
  scaleSize?: number;
};

/** Shrinks a little under the finger. */
export function TouchableScale({
  scaleSize = 0.97,
  style,
  onPressIn,
  onPressOut,
  ...props
}: TouchableScaleProps) {
  const scale = useSharedValue(1);
  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <AnimatedPressable
      // Cards and tiles lead somewhere. As buttons they could hold no others, which a browser forbids.
      role={props.onPress ? 'link' : undefined}
      {...props}
      onPressIn={(event) => {
        scale.set(withTiming(scaleSize, press));
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        scale.set(withTiming(1, press));
        onPressOut?.(event);
      }}
      style={[style, pressed]}
    />
  );
}
