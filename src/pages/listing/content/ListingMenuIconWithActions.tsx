import { useState } from 'react';
import { View } from 'react-native';
import { ActionComplainAboutProfile, ActionOpenProfile } from '@entities/order-chats';
import {
  ActionWithBottomDivider,
  ContextMenuModal,
  createStyleSheet,
  Icon24DotsMenu,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

export type ListingMenuAction = 'openProfile' | 'complain_about_profile';

type ListingMenuIconWithActionsProps = {
  onShown: () => void;
  onPressAction: (actionId: ListingMenuAction) => void;
};

/** The menu of actions for a specialist in the listing. */
export function ListingMenuIconWithActions({ onShown, onPressAction }: ListingMenuIconWithActionsProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ContextMenuModal
      hitRadius={16}
      isOpenExternal={isOpen}
      onOpenPress={(isOpening) => {
        setIsOpen(isOpening);
        if (isOpening) onShown();
      }}
      options={
        <ListingActions
          onPressAction={(actionId) => {
            setIsOpen(false);
            onPressAction(actionId);
          }}
        />
      }
    >
      <Icon24DotsMenu color={colors.g500} />
    </ContextMenuModal>
  );
}

function ListingActions({ onPressAction }: Pick<ListingMenuIconWithActionsProps, 'onPressAction'>) {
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
    gap: spaces[3],
    paddingVertical: spaces[2],
    marginLeft: spaces[4],
    marginRight: spaces[4] - spaces[3], // the icon has a margin itself
  },
}));
