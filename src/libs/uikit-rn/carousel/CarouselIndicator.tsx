import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { usePrevious } from '@core/hooks';
import { TOKENS } from '../tokens';
import {
  type CircleParams,
  determineCircleParams,
  getDuration,
  markAtStart,
  moveMark,
  slotsFor,
} from './dots';

/** How many milliseconds the previous dot stays dark. */
const traceTime = 125;

type CarouselIndicatorProps = ViewProps & { slidesNumber: number; currentSlide: number };

/** Dots that show the position of the current slide. */
export function CarouselIndicator({ slidesNumber, currentSlide, style, ...props }: CarouselIndicatorProps) {
  const [mark, setMark] = useState(markAtStart);
  if (mark.slide !== currentSlide) setMark(moveMark(mark, currentSlide));

  useEffect(() => {
    if (mark.temporaryEmboldened === undefined) return undefined;
    const timer = setTimeout(() => setMark({ ...mark, temporaryEmboldened: undefined }), traceTime);
    return () => clearTimeout(timer);
  }, [mark]);

  return (
    <View {...props} style={[styles.row, style]}>
      {slotsFor(slidesNumber).map((slot) => (
        <Circle
          key={slot}
          {...determineCircleParams({
            indexInArray: slot,
            slidesNumber,
            currentSlide,
            currentSlideOnPosition: mark.position,
          })}
          temporaryEmboldened={slot === mark.temporaryEmboldened}
        />
      ))}
    </View>
  );
}

function Circle({ size, empty, dark, temporaryEmboldened }: CircleParams & { temporaryEmboldened: boolean }) {
  const before = usePrevious({ empty, temporaryEmboldened });
  const transitionDuration = getDuration({ empty, temporaryEmboldened }, before);
  const backgroundColor = getColor(empty, dark || temporaryEmboldened);
  return (
    <Animated.View
      style={[moving.circle, { width: size, height: size, backgroundColor, transitionDuration }]}
    />
  );
}

function getColor(empty: boolean, dark: boolean): string {
  if (empty) return 'rgba(208, 211, 221, 0.001)';
  return dark ? TOKENS.colors.g500 : TOKENS.colors.g300;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
const moving = css.create({
  circle: {
    marginRight: 4,
    borderRadius: 1000,
    transitionProperty: ['width', 'height', 'backgroundColor'],
    transitionTimingFunction: 'ease-in-out',
  },
});
