import type { ComponentProps, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import Animated, { withTiming } from 'react-native-reanimated';
import { press } from '../animation/motion';
import { useLateSharedValue } from '../animation/useLateSharedValue';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type Movement = Pick<ComponentProps<typeof AnimatedPressable>, 'entering' | 'layout'>;
type TouchableScaleProps = Omit<PressableProps, 'style'> &
  Movement & {
    ref?: Ref<View>;
    style?: StyleProp<ViewStyle>;
    /** The scale of the content while it is pressed. */
    scaleSize?: number;
  };

/** Shrinks slightly while pressed. */
export function TouchableScale({
  scaleSize = 0.97,
  style,
  onPressIn,
  onPressOut,
  ...props
}: TouchableScaleProps) {
  const [scale, moveScale] = useLateSharedValue(1);
  return (
    <AnimatedPressable
      // Not a button, because cards and tiles may contain buttons, which browsers don't allow inside another
      // button.
      role={props.onPress ? 'link' : undefined}
      {...props}
      onPressIn={(event) => {
        moveScale(withTiming(scaleSize, press));
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        moveScale(withTiming(1, press));
        onPressOut?.(event);
      }}
      style={[style, scale && { transform: [{ scale }] }]}
    />
  );
}
