import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Button } from '../button/Button';
import { Badge } from '../chip/Badge';
import { Divider } from '../divider/Divider';
import { Icon24Edit } from '../icons';
import type { RateMark } from '../rate-stars/marks';
import { RateStars } from '../rate-stars/RateStars';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { ImagesPreviewController, type ImagesPreviewControllerProps } from './ImagesPreviewController';
import { TruncatedText } from './TruncatedText';

type ReviewCardProps = ImagesPreviewControllerProps & {
  title?: string;
  onEditPress?: () => void;
  status?: string;
  starsValue?: RateMark | '';
  text?: string;
  /** The text isn't the customer's own, but says that they haven't written one. */
  isPlaceholder?: boolean;
  price?: string;
  /** Shows a button for adding a text to the review. */
  onWritePress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A review with its rating, text and photos. */
export function ReviewCard({
  title,
  onEditPress,
  status,
  starsValue,
  text,
  isPlaceholder = false,
  price,
  onWritePress,
  style,
  ...previews
}: ReviewCardProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const starSize = useSharedValue(24);
  return (
    <View style={[styles.card, style]}>
      <View style={styles.top}>
        <View style={styles.titleRow}>
          <DeprecatedHeading size="xs" color="g500" style={styles.title}>
            {title}
          </DeprecatedHeading>
          {onEditPress && (
            <Pressable
              role="button"
              aria-label="Изменить отзыв"
              hitSlop={16}
              onPress={onEditPress}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Icon24Edit color={colors.g400} />
            </Pressable>
          )}
        </View>
        <Divider style={styles.divider} />
        {status ? (
          <Badge isSmallBadge color="g450" backgroundColor="g200" style={[styles.badge, styles.above]}>
            {status}
          </Badge>
        ) : null}
        <RateStars height={starSize} value={starsValue} style={styles.above} />
        {text ? <TruncatedText text={text} isPlaceholder={isPlaceholder} /> : null}
      </View>
      <ImagesPreviewController {...previews} />
      {(price || onWritePress) && (
        <View style={styles.bottom}>
          {price ? (
            <Badge
              size="m"
              color="g450"
              backgroundColor="g200"
              style={[styles.badge, onWritePress && styles.above]}
            >
              {price}
            </Badge>
          ) : null}
          {onWritePress && (
            <>
              <DeprecatedTypography size="m" color="g400" style={styles.invitation}>
                Дополните отзыв своими словами — это поможет специалисту
              </DeprecatedTypography>
              <Button color="g200" size="s" onPress={onWritePress}>
                Дополнить отзыв
              </Button>
            </>
          )}
        </View>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, shadows, spaces } }) => ({
  card: {
    alignSelf: 'stretch',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
    boxShadow: shadows.cardLL,
  },
  top: { marginTop: spaces[6], paddingHorizontal: spaces[4] },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  pressed: { backgroundColor: colors.g100 },
  divider: { marginVertical: spaces[3] },
  badge: { alignSelf: 'flex-start' },
  above: { marginBottom: spaces[3] },
  bottom: { marginBottom: spaces[5], paddingHorizontal: spaces[4] },
  invitation: { marginBottom: spaces[4] },
}));
