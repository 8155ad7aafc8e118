import { type ColorValue, Platform, StyleSheet, Text, View } from 'react-native';
import { NBSP } from '@core/russian';
import { Icon16Pin, useTheme } from '@libs/uikit-rn';

/** A place where a specialist works. Only metro stations have a `geoplace`. */
export type ProfileGeoValue = {
  text: string | null;
  geoplace?: {
    /** Metro lines. Colours are hexadecimal without "#". */
    lines: ({ color: string | null } | null)[] | null;
    coordinates: { lat: number | null; lon: number | null } | null;
  } | null;
};

type GeoPlaceIconProps = { value: ProfileGeoValue | null | undefined; borderColor?: ColorValue };

/** Marks a metro station with the colours of its lines. Can be used inside a text. */
export function GeoPlaceIcon({ value, borderColor = 'white' }: GeoPlaceIconProps) {
  const { colors } = useTheme();
  const lines = value?.geoplace?.lines;
  if (!lines) return null;
  const dots = lines.flatMap((line) => line ?? []);
  return (
    <Text style={unbroken}>
      {lines.length === 0 ? (
        <View style={styles.pinBox}>
          <Icon16Pin color={colors.g400} style={styles.pin} />
        </View>
      ) : (
        <View style={styles.dots}>
          {dots.map(({ color }, index) => (
            <View
              // oxlint-disable-next-line react/no-array-index-key -- two lines may have the same colour
              key={index}
              style={[
                styles.dot,
                { borderColor, backgroundColor: color ? `#${color}` : undefined },
                index > 0 && styles.overlapping,
              ]}
            />
          ))}
        </View>
      )}
      {/* Keeps the icon and the name on the same line. */}
      {NBSP}
    </Text>
  );
}

/** Browsers may wrap a line next to a picture, even at a non-breaking space. */
const unbroken = Platform.OS === 'web' ? ({ whiteSpace: 'nowrap' } as object) : undefined;

const styles = StyleSheet.create({
  pinBox: { width: 14, height: 16 },
  pin: { position: 'absolute', bottom: -3, right: -2 },
  // From right to left, because each dot partly covers the one before. Browsers align the individual dots with the
  // text, not their row.
  dots: { flexDirection: 'row-reverse', padding: 1, top: Platform.OS === 'web' ? 2 : 0 },
  dot: { width: 14, height: 14, borderRadius: 16, borderWidth: 2, marginBottom: -3, marginRight: -2 },
  overlapping: { marginRight: -4 },
});
