import { View } from 'react-native';
import { Typography } from '../text/Typography';
import { TOKENS } from '../tokens';
import { fonts } from './fonts';

const { colors, radius, shadows } = TOKENS;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;

export const Colors = () => (
  <View style={row}>
    {Object.entries(colors).map(([name, backgroundColor]) => (
      <View key={name}>
        <View style={{ width: 76, height: 36, borderRadius: 14, borderWidth: 0.5, backgroundColor }} />
        <Typography font="BodyS">{name}</Typography>
      </View>
    ))}
  </View>
);

export const Fonts = () =>
  (Object.keys(fonts.m) as (keyof typeof fonts.m)[]).map((font) => (
    <Typography key={font} font={font} numberOfLines={1}>
      {font} Ремонт кухни
    </Typography>
  ));

export const Radii = () => (
  <View style={row}>
    {Object.entries(radius).map(([name, borderRadius]) => (
      <View key={name} style={{ padding: 20, borderRadius, backgroundColor: colors.g200 }}>
        <Typography>{name}</Typography>
      </View>
    ))}
  </View>
);

export const Shadows = () => (
  <View style={[row, { gap: 32, padding: 16 }]}>
    {Object.entries(shadows).map(([name, shadow]) => (
      <View
        key={name}
        style={[
          { padding: 20, borderRadius: radius.m, backgroundColor: colors.g100 },
          typeof shadow === 'string' ? { boxShadow: shadow } : shadow,
        ]}
      >
        <Typography>{name}</Typography>
      </View>
    ))}
  </View>
);
