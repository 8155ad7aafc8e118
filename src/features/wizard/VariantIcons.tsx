import { View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Icon16Pin, useTheme } from '@libs/uikit-rn';

type VariantIcon = { icon: string | null; geoType: string | null };

/** The icon for a type of place: the lines of a metro station, or a pin. */
export function VariantIcons({ icons }: { icons: readonly VariantIcon[] }) {
  const { colors } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      {icons.map(({ icon, geoType }, index) =>
        geoType === 'metro' ? (
          <MetroIcon key={icon} color={`#${icon}`} first={index === 0} />
        ) : (
          // oxlint-disable-next-line react/no-array-index-key -- the pins are identical
          <Icon16Pin key={`area_icon_pin${index}`} width={16} height={16} color={colors.g400} />
        ),
      )}
    </View>
  );
}

/** A line's colour. In a row, each dot is partly covered by the one before it. */
const MetroIcon = ({ color, first }: { color: string; first: boolean }) =>
  first ? (
    <Svg width={12} height={12}>
      <Circle cx={6} cy={6} r={6} fill={color} />
    </Svg>
  ) : (
    <Svg width={11} height={12} style={{ marginRight: 1 }}>
      <Path d="M0 9.6A6 6 0 0 0 0 2.4A6 6 0 0 1 4.89 0A6 6 0 0 1 4.89 12A6 6 0 0 1 0 9.6Z" fill={color} />
    </Svg>
  );
