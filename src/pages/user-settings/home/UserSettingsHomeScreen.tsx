import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useClient, useClientSettingsForZozBanner } from '@entities/client';
import { SCREENS, useFocusEffect, USER_SETTINGS_SCREENS } from '@libs/navigation';
import { createStyleSheet, Divider, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import {
  AccountMini,
  BackofficeBanner,
  BackToZozItem,
  DefaultItem,
  ItemWithCounter,
  SupportItem,
} from '../components';
import { trackFeedbackNotificationShown, trackSideMenuOpened } from '../trackers';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { getHasSentFeedback, setHasSentFeedback } from './feedbackFlag';

const { ABOUT_APP, CLIENT_PROFILE, CLIENT_PROFILE_EDIT, NOTIFICATIONS, ORDERS_LIST } = USER_SETTINGS_SCREENS;
const fromSection = 'side_menu';

/** False until we know that the customer hasn't given feedback about the app yet. */
function useIsFeedbackWanted(clientId: string | undefined): boolean {
  const [isWanted, setIsWanted] = useState(false);
  useFocusEffect(
    useCallback(() => {
      trackSideMenuOpened({ kk_id: clientId ?? null, has_news_badge: false });
      getHasSentFeedback().then(
        (hasSent) => {
          setIsWanted(!hasSent);
          if (!hasSent && clientId) trackFeedbackNotificationShown({ kk_id: clientId });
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
        <SupportItem />
        <Divider />
        <DefaultItem onPress={() => navigate(ABOUT_APP)}>О приложении</DefaultItem>
        <Divider />
        <ItemWithCounter
          isNew
          title="Как вам приложение?"
          counter={isFeedbackWanted ? 1 : 0}
          onPress={() =>
            navigate(SCREENS.ROOT.FEEDBACK_ABOUT_APP, { fromSection, onFeedbackSent: setHasSentFeedback })
          }
        />
        {banner?.voverOReturnToZozBanner?.isVisible && (
          <>
            <Divider />
            <BackToZozItem onPress={() => navigate(SCREENS.ROOT.BACK_IN_ZOZ, { fromSection })} />
          </>
        )}
      </View>
      <BackofficeBanner />
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: spaces[6] },
  menu: { marginBottom: spaces[10] },
}));
