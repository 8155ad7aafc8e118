import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSharedGalleryPreviewImage, SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { markSensitive } from '@platform/monitoring';
import { type ChatAnalyticsPayloadRef, ChatWidget } from '@widgets/chat';

/** The messages between the customer and the specialist. */
export function ChatConnected({ analyticsPayload }: { analyticsPayload: ChatAnalyticsPayloadRef }) {
  const { key: routeKey, params } = useVeltoRoute<typeof SCREENS.ORDER.CHAT>();
  const { navigate } = useVeltoNavigation();
  // A new component would reload the photos.
  const options = useMemo(
    () => ({ swap: { ImageRenderer: buildSharedGalleryPreviewImage({ routeKey }) } }),
    [routeKey],
  );
  return (
    <View ref={markSensitive} style={styles.chat}>
      <ChatWidget
        relType="ORDER"
        relValue={params.orderId}
        chatId={params.chatId}
        analyticsPayload={analyticsPayload}
        overrideChatOptions={options}
        onGalleryOpen={(images, initialIndex) =>
          navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, { images, initialIndex })
        }
        onReviewPress={(url) => navigate(SCREENS.ORDER.REVIEW, { url, fromSection: 'prep_chat' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1 } });
