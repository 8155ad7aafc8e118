import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import { BarePicture } from './BarePicture';
import { type AvatarShape, AvatarSizes, dotPlace, getWidthAndHeightValue } from './sizes';

type SimpleAvatarProps = AvatarShape & {
  source?: { uri?: string };
  /** Shows that the person is online. */
  greenDot?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * A lightweight avatar for long lists: no skeleton, a plain background as placeholder, and an online dot with a
 * white border instead of a cut-out.
 */
export function SimpleAvatar({ source, size, circled, greenDot = false, style }: SimpleAvatarProps) {
  const { colors } = useTheme();
  const { cornerRadius, dotBorderWidth } = AvatarSizes[size];
  const box = getWidthAndHeightValue({ size, circled });
  const dot = dotPlace({ size, circled });
  const side = dot.width + 2 * dotBorderWidth;
  return (
    <View style={[box, style]}>
      <BarePicture
        source={source}
        style={{
          ...box,
          borderRadius: circled ? box.width / 2 : cornerRadius,
          backgroundColor: colors.g200,
        }}
      />
      {greenDot && (
        <View
          style={{
            position: 'absolute',
            right: dot.offset - dotBorderWidth,
            bottom: dot.offset - dotBorderWidth,
            width: side,
            height: side,
            borderRadius: side / 2,
            borderWidth: dotBorderWidth,
            borderColor: colors.g100,
            backgroundColor: colors.success500,
          }}
        />
      )}
    </View>
  );
}
