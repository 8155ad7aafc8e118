import { Image, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import {
  createAnimatedFunctionComponent,
  createStyleSheet,
  DeprecatedTypography,
  Gradient,
  Icon16Person,
  Skeleton,
  SmallTextRow,
  TOKENS,
  TouchableScale,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import type { HorizontalItem } from '../mainScreenList';

export const SERVICE_CARD_HEIGHT = 182;

export type ServiceCardInfo = Extract<
  NonNullable<NonNullable<HorizontalItem['cards']>[number]>,
  { __typename: 'MainVoverOHorizontalCardSpecialistsCount' }
>;

type ServiceCardProps = {
  card: ServiceCardInfo;
  /** Undefined once the first picture of the strip has loaded. */
  skeletonOpacity?: SharedValue<number>;
  onLoadEnd: () => void;
  onPress: () => void;
};

const AnimatedSkeleton = createAnimatedFunctionComponent(Skeleton);

/** A service, with the number of specialists who offer it. */
export function ServiceCard({ card, skeletonOpacity, onLoadEnd, onPress }: ServiceCardProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const address = resolveUrlWithoutProtocol(card.image?.url);
  return (
    <TouchableScale scaleSize={0.95} style={styles.card} onPress={onPress}>
      {!!address && (
        <Image
          source={{ uri: address }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onLoadEnd={skeletonOpacity && onLoadEnd}
        />
      )}
      <Gradient {...shade} style={StyleSheet.absoluteFill} />
      <SmallTextRow
        aria-label={`${card.specialistsCountPretty} велто`}
        size="s"
        color="g100"
        leading={<Icon16Person width={12} height={12} color={colors.g100} />}
      >
        {card.specialistsCountPretty}
      </SmallTextRow>
      <DeprecatedTypography semibold size="s" color="g100">
        {card.title}
      </DeprecatedTypography>
      {skeletonOpacity && address && (
        <AnimatedSkeleton cover style={[styles.skeleton, { opacity: skeletonOpacity }]} />
      )}
    </TouchableScale>
  );
}

/** Darkens the area behind the texts, where photos may be light. */
const shade = {
  colors: [TOKENS.colors.tempDark, TOKENS.colors.tempDark, TOKENS.colors.tempDark, TOKENS.colors.tempDark],
  opacityColors: [0.4, 0, 0, 0.6],
  locations: [0, 35, 50, 100],
  end: [0, 100],
} as const;

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  card: {
    width: 136,
    height: SERVICE_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: spaces[3],
    paddingRight: spaces[1], // so that long words fit
    overflow: 'hidden',
    borderRadius: radii.l,
    borderCurve: 'continuous',
    backgroundColor: colors.g450,
  },
  skeleton: { left: 0, top: 0, borderRadius: radii.m },
}));
