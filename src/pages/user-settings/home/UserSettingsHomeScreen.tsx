import { useCallback, useState } from 'react';
import { Pressable, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { registerEvent } from '@core/analytics';
import { useClient, useClientSettingsForZozBanner } from '@entities/client';
import { useChatSupportNavigate, useSupportUnreadMessagesCount } from '@entities/support';
import { SCREENS, useChatSupportRouter, useFocusEffect, USER_SETTINGS_SCREENS } from '@libs/navigation';
import {
  Avatar,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  Icon24ChevronRight,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { DefaultItem, ItemLine, MenuItem, NewBadge } from '../rows';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { BackofficeBanner } from './BackofficeBanner';
import { getHasSentFeedback, setHasSentFeedback } from './feedbackFlag';

const { ABOUT_APP, CLIENT_PROFILE, CLIENT_PROFILE_EDIT, NOTIFICATIONS, ORDERS_LIST } = USER_SETTINGS_SCREENS;
const fromSection = 'side_menu';

/** False until we know that the customer hasn't given feedback about the app yet. */
function useIsFeedbackWanted(clientId: string | undefined): boolean {
  const [isWanted, setIsWanted] = useState(false);
  useFocusEffect(
    useCallback(() => {
      registerEvent('side_menu_opened', { kk_id: clientId ?? null, has_news_badge: false });
      getHasSentFeedback().then(
        (hasSent) => {
          setIsWanted(!hasSent);
          if (!hasSent && clientId)
            registerEvent('feedback_notification_shown', { kk_id: clientId, from_section: fromSection });
        },
        () => {}, // in that case there is no badge
      );
    }, [clientId]),
  );
  return isWanted;
}

/** Everything that isn't about a particular order. */
export function UserSettingsHomeScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { navigate } = useUserSettingsNavigation();
  const { data: client } = useClient();
  const { data: banner } = useClientSettingsForZozBanner();
  const isFeedbackWanted = useIsFeedbackWanted(client?.id);
  const unreadCount = useSupportUnreadMessagesCount() ?? 0;
  const askSupport = useChatSupportNavigate(useChatSupportRouter());
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) + 5 }]}
    >
      <View style={styles.menu}>
        <AccountMini onPress={() => navigate(CLIENT_PROFILE)} />
        <DefaultItem onPress={() => navigate(ORDERS_LIST)}>Заказы</DefaultItem>
        <Divider />
        <DefaultItem onPress={() => navigate(CLIENT_PROFILE_EDIT)}>Профиль</DefaultItem>
        <Divider />
        <DefaultItem onPress={() => navigate(NOTIFICATIONS)}>Настройки уведомлений</DefaultItem>
        <Divider />
        <DefaultItem
          badge={<NewBadge count={unreadCount} />}
          onPress={() => askSupport({ intercomOrderId: null, isChatStackable: true, fromSection })}
        >
          Поддержка
        </DefaultItem>
        <Divider />
        <DefaultItem onPress={() => navigate(ABOUT_APP)}>О приложении</DefaultItem>
        <Divider />
        <DefaultItem
          badge={<NewBadge count={isFeedbackWanted ? 1 : 0} />}
          onPress={() =>
            navigate(SCREENS.ROOT.FEEDBACK_ABOUT_APP, { fromSection, onFeedbackSent: setHasSentFeedback })
          }
        >
          Как вам приложение?
        </DefaultItem>
        {banner?.voverOReturnToZozBanner?.isVisible && (
          <>
            <Divider />
            <MenuItem onPress={() => navigate(SCREENS.ROOT.BACK_IN_ZOZ, { fromSection })}>
              <ItemLine size="l">Вернуться в старое приложение</ItemLine>
            </MenuItem>
          </>
        )}
      </View>
      <BackofficeBanner />
    </ScrollView>
  );
}

function AccountMini({ onPress }: { onPress: () => void }) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  const { data: client } = useClient();
  return (
    <Pressable
      ref={markSensitive}
      testID="account_info_container"
      role="button"
      style={styles.account}
      onPress={onPress}
    >
      <Avatar size="s" img={{ uri: client?.avatar }} />
      <View style={styles.names}>
        <DeprecatedHeading size="s" numberOfLines={1} testID="client_name">
          {client?.name}
        </DeprecatedHeading>
        <DeprecatedTypography size="m" color="g450" testID="client_phone_number">
          {client?.phonePretty}
        </DeprecatedTypography>
      </View>
      <Icon24ChevronRight color={g400} />
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: spaces[6] },
  menu: { marginBottom: spaces[10] },
  account: { flexDirection: 'row', alignItems: 'center', gap: spaces[4], marginBottom: spaces[4] },
  names: { flex: 1 },
}));
