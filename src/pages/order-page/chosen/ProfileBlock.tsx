import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  newMessagesText,
  OrderRepliesCardBadges,
  selectUnreadMessagesCount,
  useMessengerUnreadMessagesCount,
} from '@entities/order-chats';
import { ProfileHead, ProfileHeadActions } from '@entities/profile';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { Button, createStyleSheet, Divider, showFailure, Typography, useStyleSheet } from '@libs/uikit-rn';
import { callPhoneNumber } from '@platform/phone-calls';
import { useSelectedSpecialist, useTrackAction } from './SelectedSpecScreenContext';

/** The chosen specialist, with buttons to contact them. Empty if there is no chat with them. */
export function ProfileBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  const profile = useSelectedSpecialist((block) => block.profile);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  const chatId = useSelectedSpecialist((block) => block.chatId);
  const servicesIds = useSelectedSpecialist((block) => block.pservicesIds);
  const wizardSessionId = useSelectedSpecialist((block) => block.wizardSessionId);
  const { data: unreadCount = 0 } = useMessengerUnreadMessagesCount(
    { relType: 'ORDER', relValue: orderId },
    {
      enabled: Boolean(chatId),
      select: (answer) => selectUnreadMessagesCount(answer, chatId ?? ''),
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: Boolean(chatId) },
    },
  );
  const trackAction = useTrackAction();
  const { navigate } = useVeltoNavigation();
  if (!chatId) return null;

  const { _id: profileId, avatar, isBanned, phone, reviewsCount } = profile;
  const shortName = profile.shortName ?? '';
  const isVerified = Boolean(profile.isVrf);
  const openProfile = () =>
    navigate(SCREENS.PROFILE.MAIN, {
      profileId,
      orderId,
      chatId,
      fromSection: 'nazn_prep',
      servicesIds,
      wizardSessionId,
      defaultInfo: {
        name: shortName,
        avatar: avatar || undefined,
        isVerified,
        onlineStatus: profile.onlineStatus?.text ?? undefined,
      },
    });
  const write = () => {
    trackAction('chat');
    navigate(SCREENS.ORDER.CHAT, {
      chatId,
      orderId,
      fromSection: 'nazn_prep',
      fallbackProfile: {
        id: profileId,
        name: shortName,
        shortName,
        ...(avatar && { avatar }),
        reviewsCount: reviewsCount ?? 0,
        isBanned,
        isVerified,
      },
    });
  };
  const call = (number: string) => () => {
    trackAction('call');
    callPhoneNumber(number).catch(({ message }: Error) => showFailure(message));
  };
  return (
    <View style={[styles.block, style]}>
      <ProfileHead
        name={profile.name}
        avatarUrl={avatar}
        isOnline={profile.isOnline}
        onGoToProfile={openProfile}
        trailing={<ProfileHeadActions onPhoneClicked={phone ? call(phone) : undefined} />}
        description={
          <View style={styles.badges}>
            <OrderRepliesCardBadges rank={profile.rank} reviewsCount={reviewsCount} />
          </View>
        }
        style={styles.head}
      />
      <Button
        color="g200"
        onPress={write}
        trailing={
          unreadCount > 0 && (
            <View style={styles.unread}>
              <Typography aria-label={newMessagesText(unreadCount)} font="BodyS" color="g100">
                {unreadCount}
              </Typography>
            </View>
          )
        }
      >
        Написать специалисту
      </Button>
      <Divider style={styles.divider} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  block: { marginBottom: spaces[6] },
  head: {
    paddingTop: 0,
    paddingHorizontal: 0,
    paddingRight: 0,
    paddingBottom: spaces[6],
    borderBottomWidth: 0,
  },
  divider: { marginTop: spaces[7] },
  badges: { marginTop: spaces[1] },
  unread: {
    paddingHorizontal: 9,
    paddingVertical: spaces[1],
    borderRadius: radii.l,
    backgroundColor: colors.veltoBrand,
  },
}));
