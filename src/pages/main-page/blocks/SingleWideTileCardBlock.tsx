import { Image, type ImageSourcePropType, View, type ViewProps } from 'react-native';
import {
  createStyleSheet,
  DeprecatedHeading,
  IntersectionObserver,
  TextRow,
  TouchableScale,
  useStyleSheet,
} from '@libs/uikit-rn';

type SingleWideTileCardBlockProps = ViewProps & {
  title: string;
  description: string;
  imageSource: ImageSourcePropType;
  imageSize: { width: number; height: number };
  hasBottomSpacing: boolean;
  onPress: () => void;
  onVisible: () => void;
};

/** A text with a picture, as wide as the screen. */
export function SingleWideTileCardBlock({
  title,
  description,
  imageSource,
  imageSize,
  hasBottomSpacing,
  onPress,
  onVisible,
  style,
  ...props
}: SingleWideTileCardBlockProps) {
  const styles = useStyleSheet(sheet);
  return (
    <IntersectionObserver onVisible={onVisible}>
      <View {...props} style={[styles.block, hasBottomSpacing && styles.withBottom, style]}>
        <TouchableScale style={styles.card} onPress={onPress}>
          <View style={styles.texts}>
            <DeprecatedHeading size="xs">{title}</DeprecatedHeading>
            <TextRow color="g450">{description}</TextRow>
          </View>
          <Image source={imageSource} style={[styles.picture, imageSize]} />
        </TouchableScale>
      </View>
    </IntersectionObserver>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  block: { paddingHorizontal: 24, paddingTop: 40, backgroundColor: colors.g100 },
  withBottom: { paddingBottom: 40 },
  card: {
    minHeight: 146,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spaces[4],
    borderRadius: radii.xl,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  texts: { flexShrink: 1, alignSelf: 'flex-start', marginRight: spaces[2] },
  picture: { flexShrink: 0, alignSelf: 'center' },
}));
