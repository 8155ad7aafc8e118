import dayjs from 'dayjs';
import { View } from 'react-native';
import { ChatActions } from '@entities/order-chats';
import { useContextAtomValue, useContextMapAtomValue } from '@entities/order-store';
import { Avatar, Counter, createStyleSheet, LoadingDots, Typography, useStyleSheet } from '@libs/uikit-rn';

type Specialist = { profileId: string };

/** A specialist who has replied, or is writing a first reply. */
export function ReplyRow({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { avatar, abbreviatedName } = useContextMapAtomValue(({ profiles }) => profiles.main, profileId);
  const online = useContextMapAtomValue(({ profiles }) => profiles.online, profileId);
  const { isBanned } = useContextMapAtomValue(({ profiles }) => profiles.banned, profileId);
  const reply = useContextMapAtomValue(({ replies }) => replies.main, profileId);
  const chat = useContextMapAtomValue(({ replies }) => replies.chat, profileId);
  return (
    <View style={styles.card}>
      <View style={styles.reply}>
        <Avatar
          size="m"
          img={{ uri: avatar }}
          greenDot={online?.status === 'ONLINE'}
          style={isBanned && styles.blocked}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Typography font="BodyLSemiBold" color="g500" numberOfLines={1} style={styles.wide}>
              {abbreviatedName}
            </Typography>
            {reply?.lastMessageTime && (
              <Typography font="BodyS" color="g400">
                {dayjs(reply.lastMessageTime).format('HH:mm')}
              </Typography>
            )}
          </View>
          <View style={styles.line}>
            <LastWords profileId={profileId} />
            {chat?.chatId && <Unread profileId={profileId} />}
          </View>
        </View>
      </View>
      {chat?.chatId && <Actions chatId={chat.chatId} />}
    </View>
  );
}

function LastWords({ profileId }: Specialist) {
  const styles = useStyleSheet(sheet);
  const { isBanned } = useContextMapAtomValue(({ profiles }) => profiles.banned, profileId);
  const { writingTime } = useContextMapAtomValue(({ profiles }) => profiles.writing, profileId);
  const reply = useContextMapAtomValue(({ replies }) => replies.main, profileId);
  // The mark outlives the message that was being written.
  const isWriting = writingTime > dayjs(reply?.lastMessageTime ?? 0).valueOf();
  const words = isWriting ? 'печатает' : reply?.lastMessageText;
  return (
    <Typography font="BodyM" color="g450" numberOfLines={2} style={styles.wide}>
      {isBanned ? 'Заблокирован' : words}
      {!isBanned && isWriting && <LoadingDots color="g450" offColor="g200" />}
    </Typography>
  );
}

/** Of a specialist who has a chat. */
function Unread({ profileId }: Specialist) {
  const { unreadMessageCount } = useContextMapAtomValue(
    ({ replies }) => replies.unreadMessageCount,
    profileId,
  );
  if (unreadMessageCount === 0) return null;
  return (
    <Counter isNew isInvert>
      {unreadMessageCount}
    </Counter>
  );
}

const unheard = () => {};

function Actions({ chatId }: { chatId: string }) {
  const relValue = useContextAtomValue(({ order }) => order.orderId);
  return (
    <ChatActions
      relType="ORDER"
      relValue={relValue}
      chatId={chatId}
      onPrepChatActionPressed={unheard}
      onAdminChatActionPressed={unheard}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  card: { borderRadius: radii.xl, backgroundColor: colors.g200 },
  reply: { flexDirection: 'row', gap: spaces[4], padding: spaces[5] },
  texts: { flex: 1, gap: spaces[1] },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  wide: { flex: 1 },
  blocked: { opacity: 0.5 },
}));
