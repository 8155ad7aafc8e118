import { useState } from 'react';
import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { ActionComplainAboutProfile, ActionOpenProfile } from '@entities/order-chats';
import { type ListingAnalyticsInfo, profileAnalyticsFetcher } from '@entities/profile';
import {
  ActionWithBottomDivider,
  ContextMenuModal,
  createStyleSheet,
  Icon24DotsMenu,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { LISTING_TYPE } from '../listingAnalytics';

type ActionId = 'openProfile' | 'complain_about_profile';

type ListingMenuIconWithActionsProps = {
  profileId: string;
  listingAnalyticsInfo: ListingAnalyticsInfo;
  onProfileOpen: () => void;
  onComplainClicked: (profileId: string) => void;
};

/** The menu of actions for a specialist in the listing. */
export function ListingMenuIconWithActions({
  profileId,
  listingAnalyticsInfo,
  onProfileOpen,
  onComplainClicked,
}: ListingMenuIconWithActionsProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const track = (name: string, fields?: { action_id: ActionId }) =>
    registerEvent(name, { ...fields, from_section: LISTING_TYPE }, [
      profileAnalyticsFetcher({ profileId, listingAnalyticsInfo }),
    ]);
  return (
    <ContextMenuModal
      hitRadius={16}
      isOpenExternal={isOpen}
      onOpenPress={(isOpening) => {
        setIsOpen(isOpening);
        if (isOpening) track('prep_menu_shown');
      }}
      options={
        <ListingActions
          onPressAction={(actionId) => {
            setIsOpen(false);
            track('prep_action_clicked', { action_id: actionId });
            if (actionId === 'openProfile') onProfileOpen();
            else onComplainClicked(profileId);
          }}
        />
      }
    >
      <Icon24DotsMenu color={colors.g500} />
    </ContextMenuModal>
  );
}

function ListingActions({ onPressAction }: { onPressAction: (actionId: ActionId) => void }) {
  const { row } = useStyleSheet(sheet);
  return (
    <View>
      <ActionOpenProfile
        style={row}
        Wrapper={ActionWithBottomDivider}
        onPress={() => onPressAction('openProfile')}
      />
      <ActionComplainAboutProfile style={row} onPress={() => onPressAction('complain_about_profile')} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    paddingVertical: spaces[2],
    marginLeft: spaces[4],
    marginRight: spaces[4] - spaces[3], // the icon has a margin itself
  },
}));
