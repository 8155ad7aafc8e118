import { useState } from 'react';
import { View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { type ColorToken, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { ICON_SIZE } from '../constants';
import { CircularProgress } from './CircularProgress';
import type { CircleProgressHandlers } from './useCircleProgress';

type CircleProgressProps = { circleProgressHandlers: CircleProgressHandlers; color?: ColorToken };

/** A ring that shows that the server is working. */
export function CircleProgress({ circleProgressHandlers: ring, color = 'warning500' }: CircleProgressProps) {
  const styles = useStyleSheet(sheet);
  const [whole] = useState(() => makeMutable(0));
  return (
    <View accessible role="progressbar" aria-label="Загрузка" style={styles.box}>
      <CircularProgress
        clockwise
        color={color}
        opacityValue={ring.backCircleOpacity}
        animationValue={whole}
      />
      <CircularProgress
        clockwise={false}
        color={color}
        opacityValue={ring.counterCircleOpacity}
        animationValue={ring.counterCircleValue}
        animationCallback={ring.circleAnimationCallback}
      />
      <CircularProgress
        clockwise
        color={color}
        opacityValue={ring.clockwiseCircleOpacity}
        animationValue={ring.clockwiseCircleValue}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  box: { width: ICON_SIZE, height: ICON_SIZE, backgroundColor: colors.g500 },
}));
