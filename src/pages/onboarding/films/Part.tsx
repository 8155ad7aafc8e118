import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { type Entrance, lookAt } from './entrance';
import { useStage } from './stage';

export type Box = readonly [x: number, y: number, width: number, height: number];

type PartProps = {
  /** Its place in the film. */
  box: Box;
  /** What its drawing calls the same place, if that has measures of its own. */
  viewBox?: Box;
  /** In degrees. */
  turn?: number;
  /** Around this point it turns and grows. */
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

/** Something that is there from the beginning. */
export const Part = (props: PartProps) => (
  <View style={usePartStyle(props)}>
    <Drawing {...props} />
  </View>
);

/** Something that comes in while the film runs. Each is a view of its own, so that no frame draws anything anew. */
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
