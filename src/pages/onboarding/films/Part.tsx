import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { type Entrance, lookAt } from './entrance';
import { useStage } from './stage';

export type Box = readonly [x: number, y: number, width: number, height: number];

type PartProps = {
  /** Its position in the film. */
  box: Box;
  /** The same area in the drawing's own coordinates, if it has any. */
  viewBox?: Box;
  /** Rotation in degrees. */
  turn?: number;
  /** The centre of rotation and scaling. */
  pivot?: ViewStyle['transformOrigin'];
  radius?: number;
  children: ReactNode;
};

function usePartStyle({ box: [x, y, width, height], pivot, radius = 0 }: PartProps) {
  const { scale } = useStage();
  return {
    position: 'absolute',
    left: x * scale,
    top: y * scale,
    width: width * scale,
    height: height * scale,
    transformOrigin: pivot,
    borderRadius: radius * scale,
    overflow: radius > 0 ? 'hidden' : 'visible',
  } satisfies ViewStyle;
}

const Drawing = ({ box, viewBox = box, children }: PartProps) => (
  <Svg width="100%" height="100%" viewBox={viewBox.join(' ')} fill="none">
    {children}
  </Svg>
);

/** An object that is there from the start. */
export const Part = (props: PartProps) => (
  <View style={usePartStyle(props)}>
    <Drawing {...props} />
  </View>
);

/**
 * An object that appears during the film. Each is a separate view, so that nothing has to be redrawn for a frame.
 */
export function MovingPart({ comes, turn = 0, ...props }: PartProps & { comes: Entrance }) {
  const { time, scale } = useStage();
  const reducesMotion = useReducedMotion();
  const lookStyle = useAnimatedStyle(() => {
    const look = lookAt(time.get(), comes, reducesMotion);
    return {
      opacity: look.opacity,
      transform: [
        { translateY: look.down * scale },
        { rotate: `${turn + look.turn}deg` },
        { scale: look.scale },
      ],
    };
  });
  return (
    <Animated.View style={[usePartStyle(props), lookStyle]}>
      <Drawing {...props} />
    </Animated.View>
  );
}
