import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Ellipse } from 'react-native-svg';
import { Pin } from './Pin';

const colours = { pin: '#E01935', shadow: '#A4A6B2' };
/** How far the lifted pin rises, and the size of its shadow, in units of the 40 x 40 drawing. */
const lifted = { height: 2, shadowRadius: 10, shadowDrop: 2 };
const restingShadowRadius = 4;
const lift = { duration: 300, easing: Easing.inOut(Easing.ease) };

type LocationIconProps = { isDragging: boolean; size: number; style?: StyleProp<ViewStyle> };

/** A pin that rises while the map moves under it. Its tip is at the middle of the lower edge. */
export function LocationIcon({ isDragging, size, style }: LocationIconProps) {
  const unit = size / 40;
  const height = useSharedValue(isDragging ? 1 : 0);
  useEffect(() => height.set(withTiming(isDragging ? 1 : 0, lift)), [isDragging, height]);

  const pin = useAnimatedStyle(() => ({ transform: [{ translateY: -lifted.height * unit * height.get() }] }));
  const shadow = useAnimatedStyle(() => {
    const { shadowRadius, shadowDrop } = lifted;
    const radius = restingShadowRadius + (shadowRadius - restingShadowRadius) * height.get();
    return {
      transform: [{ translateY: shadowDrop * unit * height.get() }, { scaleX: radius / shadowRadius }],
    };
  });
  return (
    <View pointerEvents="none" style={[{ width: size, height: size }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, shadow]}>
        <Svg viewBox="0 0 40 40">
          <Ellipse cx={20} cy={36} rx={lifted.shadowRadius} ry={2} fill={colours.shadow} opacity={0.8} />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, pin]}>
        <Pin color={colours.pin} />
      </Animated.View>
    </View>
  );
}
