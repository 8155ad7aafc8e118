import type { ComponentProps } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, useStyleSheet, useTheme } from '@libs/uikit-rn';

type StationProps = Omit<ComponentProps<typeof DeprecatedTypography>, 'children' | 'style'> & {
  name: string;
  /** Hex digits without a number sign, one colour a line. */
  metroLinesColors?: string[];
  circleBorderWidth?: number;
  circleBorderColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** The name of a place, after the circles of its metro lines. */
export function Station({
  name,
  metroLinesColors,
  circleBorderWidth = 2,
  circleBorderColor,
  style,
  ...text
}: StationProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  if (!metroLinesColors?.length)
    return (
      <DeprecatedTypography {...text} style={style}>
        {name}
      </DeprecatedTypography>
    );
  return (
    <View style={[styles.station, style]}>
      <View style={styles.circles}>
        {metroLinesColors.map((color, index) => (
          <View
            // oxlint-disable-next-line react/no-array-index-key -- two lines may have one colour
            key={index}
            style={[
              styles.circle,
              {
                backgroundColor: `#${color}`,
                borderWidth: circleBorderWidth,
                borderColor: circleBorderColor ?? colors.g100,
              },
              index > 0 && styles.overlapping,
            ]}
          />
        ))}
      </View>
      <DeprecatedTypography {...text} style={styles.name}>
        {name}
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  station: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  // Reversed: the first line's circle stands next to the name. The margins make up for the circles' white border.
  circles: {
    flexDirection: 'row-reverse',
    alignSelf: 'flex-start',
    marginTop: spaces[1],
    marginLeft: -2,
    marginRight: 2,
  },
  circle: { width: 14, height: 14, borderRadius: 7 },
  overlapping: { marginRight: -4 },
}));
