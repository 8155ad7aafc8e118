import { View } from 'react-native';
import {
  ActionCallSpec,
  ActionCancelChosenSpec,
  ActionChooseSpec,
  ActionComplainAboutProfile,
  ActionLeaveReview,
  ActionSendMessage,
} from '@entities/order-chats';
import { getListingVeerAnalyticsData } from '@entities/profile';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { ActionWithBottomDivider, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { useProfileActions } from '@widgets/contact-buttons';
import { useProfileContext } from '../ProfileContext';
import { useOpenOrderChat } from '../useOpenOrderChat';

type ActionId = 'chat' | 'call' | 'leave_review' | 'nazn' | 'snyat' | 'complain_about_profile';

/** The rows of the profile's menu. `onPressItem` is called before a row's action runs. */
export function ProfileActionsList({ onPressItem }: { onPressItem: (actionId: ActionId) => void }) {
  const styles = useStyleSheet(sheet);
  const { profile } = useProfileContext();
  const { profileId, orderId, chatId, wizardSessionId, veerAnalyticsInfo, listingAnalyticsInfo } =
    useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const { sendMessage, call } = useProfileActions({ profileId, chatId, orderId });
  const { navigate } = useVeltoNavigation();
  const openChat = useOpenOrderChat();
  if (!profile) return null;

  const row = { style: styles.row, Wrapper: ActionWithBottomDivider };
  const ofChat = { ...row, orderId: orderId ?? '', chatId };
  const { shortName, model } = profile;
  return (
    <View style={styles.rows}>
      {orderId && (
        <>
          {sendMessage && (
            <ActionSendMessage
              {...ofChat}
              profileId={profileId}
              onPress={(joinedId) => {
                onPressItem('chat');
                openChat(joinedId);
              }}
            />
          )}
          {call && <ActionCallSpec {...row} phone={call.phone} onPress={() => onPressItem('call')} />}
          <ActionLeaveReview
            {...ofChat}
            onPress={(url) => {
              onPressItem('leave_review');
              navigate(SCREENS.ORDER.REVIEW, { url, fromSection: 'page_prep' });
            }}
          />
          <ActionChooseSpec
            {...ofChat}
            profileName={shortName}
            profileModel={model}
            onPress={() => onPressItem('nazn')}
          />
          <ActionCancelChosenSpec {...ofChat} profileModel={model} onPress={() => onPressItem('snyat')} />
        </>
      )}
      <ActionComplainAboutProfile
        {...row}
        onPress={() => {
          onPressItem('complain_about_profile');
          navigate(SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE, {
            profileId,
            orderId,
            additionalGoBackOnSuccess: true,
            additionalAnalyticsData: getListingVeerAnalyticsData(veerAnalyticsInfo, listingAnalyticsInfo),
            wizardSessionId,
          });
        }}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  rows: { borderRadius: radii.m, overflow: 'hidden' },
  row: { justifyContent: 'space-between', paddingVertical: spaces[1], marginHorizontal: spaces[4] },
}));
