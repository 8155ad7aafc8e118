import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';

type MetroLinesProps = {
  /** One hexadecimal colour per line, without "#". */
  colors: string[];
  circleBorderWidth?: number;
  circleBorderColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** The circles for a station's lines, shown before its name. */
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
  // Long lists contain many stations with a single line.
  if (colors.length === 1) return <View style={[circle(colors[0]!), styles.margins, style]} />;
  return (
    <View style={[styles.circles, styles.margins, style]}>
      {colors.map((color, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- two lines may have the same colour
        <View key={index} style={[circle(color), index > 0 && styles.overlapping]} />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(() => ({
  /** Compensate for the circles' white border. */
  margins: { marginLeft: -2, marginRight: 2 },
  /** Reversed, so that the first line's circle is next to the name. */
  circles: { flexDirection: 'row-reverse' },
  circle: { width: 14, height: 14, borderRadius: 7 },
  overlapping: { marginRight: -4 },
}));
