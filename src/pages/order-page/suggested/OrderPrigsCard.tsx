import { type ComponentType, memo } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import type { OrderProfileStatusType } from '@entities/order';
import { reviewsText } from '@entities/profile';
import {
  Avatar,
  type ColorToken,
  createStyleSheet,
  Icon16MessageBubbleAsPng,
  Icon16StarAsPng,
  Icon16WarningAsPng,
  LoadingDots,
  pictureIcon,
  SimpleAvatar,
  SmallTextRow,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useContextMapAtomValue } from '../store/context';

const small = { width: 16, height: 16 };
const IconWarning = pictureIcon(Icon16WarningAsPng, small);
const IconStar = pictureIcon(Icon16StarAsPng, small);
const IconMessage = pictureIcon(Icon16MessageBubbleAsPng, small);

type StatusIcon = ComponentType<{
  statusType: OrderProfileStatusType;
  width: number;
  height: number;
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
}>;
type Specialist = { profileId: string };

const useIsBanned = (profileId: string) =>
  Boolean(useContextMapAtomValue(({ profiles }) => profiles.banned, profileId).isBanned);
const useStatus = (profileId: string) =>
  useContextMapAtomValue(({ profiles }) => profiles.orderStatus, profileId).default;

function CardAvatar({ profileId }: Specialist) {
  const { avatar } = useContextMapAtomValue(({ profiles }) => profiles.main, profileId);
  const online = useContextMapAtomValue(({ profiles }) => profiles.online, profileId);
  const isBanned = useIsBanned(profileId);
  const look = {
    size: 'm' as const,
    circled: true,
    greenDot: online?.status === 'ONLINE',
    style: isBanned && { opacity: 0.5 },
  };
  return (
    <View aria-label={look.greenDot ? 'Онлайн' : undefined}>
      {avatar ? <SimpleAvatar source={{ uri: avatar }} {...look} /> : <Avatar {...look} />}
    </View>
  );
}

function CardStatus({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const isBanned = useIsBanned(profileId);
  const { text, withDots } = useStatus(profileId);
  return (
    <View style={styles.row}>
      <Typography font="BodyM" color="g450" numberOfLines={1} style={styles.shrinking}>
        {isBanned ? 'Замечены нарушения' : text}
        {withDots && <LoadingDots color="g450" offColor="g100" />}
      </Typography>
    </View>
  );
}

function CardIcon({ profileId, IconComponent }: Specialist & { IconComponent: StatusIcon }) {
  const { colors } = useTheme();
  const { statusInfo } = useStatus(profileId);
  if (useIsBanned(profileId)) return null;
  return (
    <IconComponent
      statusType={statusInfo.type}
      color={colors.g400}
      width={24}
      height={24}
      style={{ alignSelf: 'center' }}
    />
  );
}

type FactProps = { Icon: typeof IconStar; iconColor?: ColorToken; name?: string; children: string | number };

/** A number or word after its icon. Screen readers say its name, because they don't see the icon. */
function Fact({ Icon, iconColor = 'g400', name, children }: FactProps) {
  const { colors } = useTheme();
  return (
    <SmallTextRow
      aria-label={name}
      size="s"
      color="g400"
      numberOfLines={1}
      leading={<Icon color={colors[iconColor]} />}
    >
      {children}
    </SmallTextRow>
  );
}

type Props = Specialist & { IconComponent: StatusIcon; style?: StyleProp<ViewStyle> };

/** One row for a specialist the order has reached: who they are, and what they are doing with the order. */
export const OrderPrigsCard = memo(function OrderViewProfileCardUnmemorized({
  profileId,
  IconComponent,
  style,
}: Props) {
  const styles = useStyleSheet(sheet);
  const isBanned = useIsBanned(profileId);
  const { abbreviatedName, averageReviewsRank, reviewsCount } = useContextMapAtomValue(
    ({ profiles }) => profiles.main,
    profileId,
  );
  return (
    <View style={[styles.card, style]}>
      <CardAvatar profileId={profileId} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Typography font="BodyMSemiBold" color="g500" numberOfLines={1} style={styles.shrinking}>
            {abbreviatedName}
          </Typography>
          {isBanned && (
            <Fact Icon={IconWarning} iconColor="warning500">
              Заблокирован
            </Fact>
          )}
          {!isBanned && Boolean(averageReviewsRank) && (
            <Fact Icon={IconStar} name={`Рейтинг ${averageReviewsRank}`}>
              {averageReviewsRank ?? ''}
            </Fact>
          )}
          {!isBanned && Boolean(reviewsCount) && (
            <Fact Icon={IconMessage} name={reviewsText(reviewsCount)}>
              {reviewsCount ?? 0}
            </Fact>
          )}
        </View>
        <CardStatus profileId={profileId} />
      </View>
      <CardIcon profileId={profileId} IconComponent={IconComponent} />
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48 },
  texts: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  shrinking: { flexShrink: 1 },
}));
