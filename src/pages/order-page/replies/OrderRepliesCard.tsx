import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAsOfNow } from '@core/hooks';
import { newMessagesText, OrderRepliesCardBadges } from '@entities/order-chats';
import {
  Avatar,
  Counter,
  createStyleSheet,
  Icon16PinChat,
  LoadingDots,
  SimpleAvatar,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useContextMapAtomValue, useContextMapAtomValueNullable } from '../store/context';
import { formatMessageTime, isValidDate } from './messageTime';

// Each part of the card reads its own data, so that an update only renders that part.

type Specialist = { profileId: string };

const useProfile = (profileId: string) => useContextMapAtomValue(({ profiles }) => profiles.main, profileId);
const useIsBanned = (profileId: string) =>
  Boolean(useContextMapAtomValue(({ profiles }) => profiles.banned, profileId).isBanned);
const useIsWriting = (profileId: string) =>
  useContextMapAtomValue(({ profiles }) => profiles.writing, profileId).writingTime !== 0;
const useReply = (profileId: string) => useContextMapAtomValue(({ replies }) => replies.main, profileId);
const useChatId = (profileId: string) =>
  useContextMapAtomValue(({ replies }) => replies.chat, profileId)?.chatId;

type OrderRepliesCardProps = Specialist & { style?: StyleProp<ViewStyle> };

/** A specialist who has replied to the order, or is writing their first reply. */
export function OrderRepliesCard({ profileId, style }: OrderRepliesCardProps) {
  const styles = useStyleSheet(sheet);
  const { averageReviewsRank, reviewsCount } = useProfile(profileId);
  const isBanned = useIsBanned(profileId);
  return (
    <View style={[styles.card, style]}>
      <CardAvatar profileId={profileId} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.head]}>
          <CardName profileId={profileId} />
          <CardMark profileId={profileId} />
        </View>
        <OrderRepliesCardBadges isBanned={isBanned} rank={averageReviewsRank} reviewsCount={reviewsCount} />
        <View style={[styles.line, styles.foot]}>
          <CardMessage profileId={profileId} />
          <CardCounter profileId={profileId} />
        </View>
      </View>
    </View>
  );
}

function CardAvatar({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { avatar } = useProfile(profileId);
  const online = useContextMapAtomValue(({ profiles }) => profiles.online, profileId);
  const isBanned = useIsBanned(profileId);
  const look = {
    size: 'm' as const,
    greenDot: online?.status === 'ONLINE',
    style: [styles.avatar, isBanned && styles.faint],
  };
  return (
    <View aria-label={look.greenDot ? 'Онлайн' : undefined}>
      {avatar ? <SimpleAvatar source={{ uri: avatar }} {...look} /> : <Avatar {...look} />}
    </View>
  );
}

function CardName({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { shortName, abbreviatedName } = useProfile(profileId);
  const isWriting = useIsWriting(profileId);
  const chatId = useChatId(profileId);
  return (
    <Typography
      font="BodyLSemiBold"
      color="g500"
      numberOfLines={1}
      style={[styles.shrinking, isWriting && !chatId && styles.faint]}
    >
      {shortName || abbreviatedName}
    </Typography>
  );
}

/** A pinned chat is sorted by its pin, not by time. */
function CardMark({ profileId }: Specialist) {
  const { colors } = useTheme();
  const { isPinned } = useContextMapAtomValue(({ profiles }) => profiles.pinned, profileId);
  return isPinned ? <Icon16PinChat color={colors.g400} /> : <CardMessageTime profileId={profileId} />;
}

function CardMessageTime({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { lastMessageTime } = useReply(profileId) ?? {};
  const isBanned = useIsBanned(profileId);
  const time = lastMessageTime ? new Date(lastMessageTime) : undefined;
  const text = useAsOfNow(() => (isValidDate(time) ? formatMessageTime(time) : ''));
  if (!text || isBanned) return null;
  return (
    <Typography font="BodyS" color="g400" style={styles.time}>
      {text}
    </Typography>
  );
}

function CardMessage({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { lastMessageText } = useReply(profileId) ?? {};
  const isBanned = useIsBanned(profileId);
  const isWriting = useIsWriting(profileId);
  if (isWriting && !lastMessageText)
    return (
      <Typography font="BodyM" color="g450" numberOfLines={1} style={styles.shrinking}>
        печатает
        <LoadingDots color="g450" offColor="g100" />
      </Typography>
    );
  return (
    <Typography font="BodyM" color="g450" numberOfLines={1} style={styles.message}>
      {isBanned ? 'Замечены нарушения' : lastMessageText || 'Сообщений пока нет'}
    </Typography>
  );
}

function CardCounter({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const chatId = useChatId(profileId);
  // The entry is created together with the chat.
  const { unreadMessageCount = 0 } =
    useContextMapAtomValueNullable(({ replies }) => replies.unreadMessageCount, profileId, [chatId]) ?? {};
  const isBanned = useIsBanned(profileId);
  if (unreadMessageCount === 0 || isBanned) return null;
  return (
    <Counter isInvert isNew aria-label={newMessagesText(unreadMessageCount)} style={styles.counter}>
      {unreadMessageCount}
    </Counter>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { flexDirection: 'row', minHeight: spaces[20] },
  avatar: { marginRight: spaces[5] },
  faint: { opacity: 0.5 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end' },
  head: { marginBottom: spaces[1] },
  /** As high as the counter, so that nothing moves when a message arrives. */
  foot: { minHeight: spaces[6] },
  shrinking: { flexShrink: 1 },
  time: { flexShrink: 0, paddingLeft: spaces[2], paddingBottom: 2 },
  message: { flexGrow: 1, flexShrink: 1 },
  counter: { flexShrink: 0, marginLeft: spaces[2] },
}));
