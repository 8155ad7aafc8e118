import { useState } from 'react';
import { registerEvent } from '@core/analytics';
import { useMessengerChatsActions } from '@entities/order-chats';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import { ContextMenuModal, Icon24DotsMenu, useTheme } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { ProfileActionsList } from './ProfileActionsList';

/** The menu of actions for the specialist. */
export function ProfileContextMenu() {
  const { colors } = useTheme();
  const { fromSection, analyticsFetchers } = useProfileContext();
  const { orderId = '' } = useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const [isOpen, setIsOpen] = useState(false);
  // The menu is measured when it opens, so the actions that the chat allows must be known by then.
  useMessengerChatsActions(
    { relType: 'ORDER', relValue: orderId },
    { enabled: orderId !== '', notifyOnChangeProps: [], subscriptions: { withActual: true } },
  );
  return (
    <ContextMenuModal
      hitRadius={16}
      isOpenExternal={isOpen}
      onOpenPress={(isOpening) => {
        setIsOpen(isOpening);
        if (isOpening) registerEvent('prep_menu_shown', { from_section: fromSection }, analyticsFetchers);
      }}
      options={
        <ProfileActionsList
          onPressItem={(actionId) => {
            setIsOpen(false);
            registerEvent(
              'prep_action_clicked',
              { action_id: actionId, from_section: 'prep_menu' },
              analyticsFetchers,
            );
          }}
        />
      }
    >
      <Icon24DotsMenu color={colors.g500} />
    </ContextMenuModal>
  );
}
