import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import { MetroLines } from './MetroLines';

type Circles = ComponentProps<typeof MetroLines>;
type StationProps = Omit<ComponentProps<typeof DeprecatedTypography>, 'children' | 'style'> &
  Pick<Circles, 'circleBorderWidth' | 'circleBorderColor'> & {
    name: string;
    metroLinesColors?: Circles['colors'];
    style?: StyleProp<ViewStyle>;
  };

/** The name of a place, after the circles of its metro lines. */
export function Station({
  name,
  metroLinesColors,
  circleBorderWidth,
  circleBorderColor,
  style,
  ...text
}: StationProps) {
  const styles = useStyleSheet(sheet);
  if (!metroLinesColors?.length)
    return (
      <DeprecatedTypography {...text} style={style}>
        {name}
      </DeprecatedTypography>
    );
  return (
    <View style={[styles.station, style]}>
      <MetroLines
        colors={metroLinesColors}
        {...{ circleBorderWidth, circleBorderColor }}
        style={styles.circles}
      />
      <DeprecatedTypography {...text} style={styles.name}>
        {name}
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  station: { flexDirection: 'row' },
  circles: { alignSelf: 'flex-start', marginTop: spaces[1] },
  name: { flexShrink: 1 },
}));
