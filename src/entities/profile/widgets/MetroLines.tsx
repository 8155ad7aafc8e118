import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';

type MetroLinesProps = {
  /** Hex digits without a number sign, one colour a line. */
  colors: string[];
  circleBorderWidth?: number;
  circleBorderColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** The circles of a station's lines, before its name. */
export function MetroLines({ colors, circleBorderWidth = 2, circleBorderColor, style }: MetroLinesProps) {
  const styles = useStyleSheet(sheet);
  const { g100 } = useTheme().colors;
  return (
    <View style={[styles.circles, style]}>
      {colors.map((color, index) => (
        <View
          // oxlint-disable-next-line react/no-array-index-key -- two lines may have one colour
          key={index}
          style={[
            styles.circle,
            {
              backgroundColor: `#${color}`,
              borderWidth: circleBorderWidth,
              borderColor: circleBorderColor ?? g100,
            },
            index > 0 && styles.overlapping,
          ]}
        />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(() => ({
  // Reversed: the first line's circle stands next to the name. The margins make up for the circles' white border.
  circles: { flexDirection: 'row-reverse', marginLeft: -2, marginRight: 2 },
  circle: { width: 14, height: 14, borderRadius: 7 },
  overlapping: { marginRight: -4 },
}));
