import { useEffect, useState } from 'react';
import type { View } from 'react-native';
import {
  type AnimatedRef,
  measure,
  type MeasuredDimensions,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const checkSizeViewMeasure = ({ width, height }: MeasuredDimensions) => {
  'worklet';
  return width > 0 && height > 0;
};

export type InitialHeight = {
  containerRef: AnimatedRef<View>;
  onMeasureCompletedWorklet: (size: MeasuredDimensions) => void;
};

/**
 * Measures in every frame until there is a size, so that the sheet opens without delay, however busy the JavaScript
 * thread is.
 */
export function useInitialMicroBottomSheetHeight({ containerRef, onMeasureCompletedWorklet }: InitialHeight) {
  const isDone = useSharedValue(false);
  const [isMeasured, setIsMeasured] = useState(false);
  const frames = useFrameCallback(() => {
    if (isDone.get()) return;
    const size = measureSafely(containerRef);
    if (!size || !checkSizeViewMeasure(size)) return;
    isDone.set(true);
    onMeasureCompletedWorklet(size);
    scheduleOnRN(setIsMeasured, true);
  });
  useEffect(() => frames.setActive(!isMeasured), [frames, isMeasured]);
}

function measureSafely(view: AnimatedRef<View>): MeasuredDimensions | null {
  'worklet';
  try {
    return measure(view);
  } catch {
    return null; // Not laid out yet.
  }
}
