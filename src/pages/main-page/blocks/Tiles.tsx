import type { ReactNode } from 'react';
import {
  type StyleProp,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  IntersectionObserver,
  TextRow,
  useScreenBreakpoint,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { trackHomeInformationShowed } from '../trackers';
import { PictureOrSvg } from './PictureOrSvg';

/** `contentMarkdown` is missing if the tile only opens the search. */
export type TileInfo = {
  id: string;
  title: string | null;
  description: string | null;
  template: string | null;
  image: string | null;
  contentMarkdown?: string | null;
};

export const tilePayload = ({ title }: TileInfo) => ({
  title: title || 'unknown',
  from_section: 'main_screen',
});

type TileProps = { tile: TileInfo; style?: StyleProp<ViewStyle>; onPress?: () => void };

export function TileSmallDefault({ tile, style, onPress }: TileProps) {
  const styles = useStyleSheet(sheet);
  if (!tile.title) return null;
  return (
    <HalfView style={style}>
      <Card size="half" onPress={onPress}>
        <IntersectionObserver onVisible={() => trackHomeInformationShowed(tilePayload(tile))}>
          <DeprecatedHeading size="xs">{tile.title}</DeprecatedHeading>
          {!!tile.description && (
            <DeprecatedTypography size="l" color="g450" android_hyphenationFrequency="normal">
              {tile.description}
            </DeprecatedTypography>
          )}
        </IntersectionObserver>
        <View style={styles.corner}>
          <PictureOrSvg uri={tile.image} />
        </View>
      </Card>
    </HalfView>
  );
}

export function TileWideDefault({ tile, style, onPress }: TileProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const width = (useWindowDimensions().width - 2 * spaces[3] - 12) * 0.22;
  const box = { width, height: width / (39 / 44) };
  return (
    <FullView style={style}>
      <Card size="full" onPress={onPress}>
        <IntersectionObserver onVisible={() => trackHomeInformationShowed(tilePayload(tile))}>
          <DeprecatedHeading size="xs">{tile.title}</DeprecatedHeading>
        </IntersectionObserver>
        <View style={styles.row}>
          <TextRow size={useScreenBreakpoint()} color="g450" style={styles.description}>
            {tile.description}
          </TextRow>
          <View style={box}>
            <PictureOrSvg uri={tile.image} {...box} />
          </View>
        </View>
      </Card>
    </FullView>
  );
}

type CardProps = {
  /** A half-width tile is square. */
  size: 'half' | 'full';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children: ReactNode;
};

function Card({ size, style, ...props }: CardProps) {
  const styles = useStyleSheet(sheet);
  return (
    <TouchableOpacity role="link" style={[styles.card, size === 'half' && styles.square, style]} {...props} />
  );
}

const HalfView = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flexBasis: '50%' }, style]} />
);
const FullView = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flexBasis: '100%' }, style]} />
);

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  card: {
    padding: spaces[4],
    borderRadius: radii.l,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  square: { aspectRatio: 1 },
  corner: { position: 'absolute', right: 16, bottom: 16 },
  row: { flexDirection: 'row' },
  description: { flex: 1, alignSelf: 'flex-start' },
}));
