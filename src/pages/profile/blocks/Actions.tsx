import { StyleSheet, View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { ButtonActions } from '@widgets/contact-buttons';
import { useProfileContext } from '../ProfileContext';
import { useOpenOrderChat } from '../useOpenOrderChat';

/** Buttons for contacting a specialist whose profile was opened from an order. */
export function Actions() {
  const { profileId, orderId, chatId, fromSection } = useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const { analyticsFetchers } = useProfileContext();
  const { navigate } = useVeltoNavigation();
  const openChat = useOpenOrderChat();
  if (!orderId) return null;
  return (
    <View style={styles.wide}>
      <ButtonActions
        profileId={profileId}
        orderId={orderId}
        chatId={chatId}
        navigateToChat={(id) => openChat(id, { leavesProfile: fromSection === 'veer' })}
        navigateToReview={(url) => navigate(SCREENS.ORDER.REVIEW, { url, fromSection: 'page_prep' })}
        onActionPressed={(id) =>
          registerEvent(
            'prep_action_clicked',
            { action_id: id, from_section: 'page_prep' },
            analyticsFetchers,
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ wide: { width: '100%' } });
