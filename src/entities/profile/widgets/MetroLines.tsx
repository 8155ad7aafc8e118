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
  const circle = (color: string) => [
    styles.circle,
    {
      backgroundColor: `#${color}`,
      borderWidth: circleBorderWidth,
      borderColor: circleBorderColor ?? g100,
    },
  ];
  // Long lists are full of stations with one line.
  if (colors.length === 1) return <View style={[circle(colors[0]!), styles.margins, style]} />;
  return (
    <View style={[styles.circles, styles.margins, style]}>
      {colors.map((color, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- two lines may have one colour
        <View key={index} style={[circle(color), index > 0 && styles.overlapping]} />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(() => ({
  /** They make up for the circles' white border. */
  margins: { marginLeft: -2, marginRight: 2 },
  /** Reversed: the first line's circle stands next to the name. */
  circles: { flexDirection: 'row-reverse' },
  circle: { width: 14, height: 14, borderRadius: 7 },
  overlapping: { marginRight: -4 },
}));
