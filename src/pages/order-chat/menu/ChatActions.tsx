import { View } from 'react-native';
import { getSimpleStatus, selectOrderScreenInfo, useOrderByIdWithoutSubscriptions } from '@entities/order';
import {
  ActionCallSpec,
  ActionCancelChosenSpec,
  ActionChooseSpec,
  ActionComplainAboutProfile,
  ActionLeaveReview,
  ActionOpenProfile,
  ChatActionTogglePinChat,
  usePinnedChats,
} from '@entities/order-chats';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { ActionWithBottomDivider, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { type ChatAnalyticsPayloadRef, trackPrepChatActionClicked } from '@widgets/chat';
import { useProfilePhone } from '@widgets/contact-buttons';
import { ChatActionDeleteChat } from '../deletion/ChatActionDeleteChat';
import { type Meeting, profileParams } from '../meeting';

type ChatActionsProps = Meeting & {
  hasMessages: boolean;
  analyticsPayload: ChatAnalyticsPayloadRef;
  /** Called when the customer chooses an action, to close the menu. */
  onActionPress: () => void;
};

/** The rows of the chat's menu. */
export function ChatActions({ hasMessages, analyticsPayload, onActionPress, ...meeting }: ChatActionsProps) {
  const { orderId, chatId, profile } = meeting;
  const { id: profileId, model: profileModel } = profile;
  const styles = useStyleSheet(sheet);
  const navigation = useVeltoNavigation();
  // They may have exchanged contacts in this chat just now.
  const { phone } = useProfilePhone({ orderId, profileId }, { isAlwaysFresh: true });
  const { data: order } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data'] },
  );
  const { isLoading: arePinsLoading } = usePinnedChats({ orderId });
  if (hasMessages && arePinsLoading) return null;

  /** Closes the menu, and reports the chosen action if it has a name in analytics. */
  const choose = (actionId?: string) => {
    const payload = analyticsPayload.current;
    if (actionId && payload?.type === 'prepChat')
      trackPrepChatActionClicked({ ...payload, actionId, fromSection: 'prep_chat_menu' });
    onActionPress();
  };
  const row = { style: styles.row, Wrapper: ActionWithBottomDivider };
  const ofChat = { ...row, orderId, chatId };
  const canCall =
    order && getSimpleStatus(Number(order.status), order.toggleBo.isPublished) !== 'orderCanceled';
  return (
    <View style={styles.rows}>
      <ActionChooseSpec
        {...ofChat}
        profileName={profile.name}
        profileModel={profileModel}
        onPress={() => choose('nazn')}
      />
      {phone && canCall && <ActionCallSpec {...row} phone={phone} onPress={() => choose('call')} />}
      {order?.appointedProfile?._id === profileId && (
        <ActionLeaveReview
          {...ofChat}
          onPress={(url) => {
            choose('cl_review');
            navigation.navigate(SCREENS.ORDER.REVIEW, { url, fromSection: 'prep_chat' });
          }}
        />
      )}
      <ActionOpenProfile
        {...row}
        onPress={() => {
          choose();
          // This may be the screen from which the chat was opened.
          navigation.removeScreenAndNavigate(SCREENS.PROFILE.MAIN, profileParams(meeting, profile.name));
        }}
      />
      {hasMessages && (
        <ChatActionTogglePinChat
          {...ofChat}
          onPress={(wasPinned) => choose(wasPinned ? 'remove_from_pinned' : 'add_to_pinned')}
        />
      )}
      <ActionCancelChosenSpec {...ofChat} profileModel={profileModel} onPress={() => choose('snyat')} />
      <ActionComplainAboutProfile
        {...row}
        onPress={() => {
          choose();
          navigation.navigate(SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE, { profileId, orderId });
        }}
      />
      {hasMessages && <ChatActionDeleteChat {...ofChat} onPress={() => choose()} />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  rows: { borderRadius: radii.m, overflow: 'hidden' },
  row: { paddingVertical: 12, marginHorizontal: spaces[4] },
}));
