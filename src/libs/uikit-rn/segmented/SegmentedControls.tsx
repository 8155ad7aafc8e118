import { Children, type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet } from '../theme';
import { SegmentedControl } from './SegmentedControl';
import { SegmentedControlsContext } from './segments';

type SegmentedControlsProps = ViewProps & {
  /** `SegmentedControls.Segment` elements. */
  children: ReactNode;
  initialIndex?: number;
  /** Called with the index of the selected segment. */
  onChange?: (index: number) => void;
};

/** Segments of equal width, one of which is selected. */
export function SegmentedControls({
  children,
  initialIndex = 0,
  onChange,
  style,
  ...props
}: SegmentedControlsProps) {
  const styles = useStyleSheet(sheet);
  const [selectedIndex, select] = useState(initialIndex);
  const onPress = (index: number) => {
    if (index === selectedIndex) return;
    select(index);
    onChange?.(index);
  };
  const width = `${100 / Children.count(children)}%` as const;
  return (
    <View role="radiogroup" {...props} style={[styles.track, style]}>
      <Animated.View
        style={[styles.thumb, { width, transform: [{ translateX: `${100 * selectedIndex}%` }] }]}
      />
      <SegmentedControlsContext value={{ onPress, selectedIndex }}>{children}</SegmentedControlsContext>
    </View>
  );
}

SegmentedControls.Segment = SegmentedControl;

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  track: {
    flexDirection: 'row',
    minHeight: 40,
    borderRadius: radii.s,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
    overflow: 'hidden',
  },
  thumb: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: radii.s,
    borderCurve: 'continuous',
    backgroundColor: colors.g280,
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
}));
