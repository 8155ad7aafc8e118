import { useState } from 'react';
import { View } from 'react-native';
import { ActionComplainAboutReview } from '@entities/order-chats';
import {
  ActionWithBottomDivider,
  ContextMenuModal,
  createStyleSheet,
  Icon24DotsMenu2,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

type ReviewContextMenuProps = {
  onPressAction: (action: 'complain_about_review') => void;
};

/** The menu of actions for another customer's review. */
export function ReviewContextMenu({ onPressAction }: ReviewContextMenuProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ContextMenuModal
      hitRadius={16}
      isOpenExternal={isOpen}
      onOpenPress={setIsOpen}
      options={
        <View style={styles.actions}>
          <ActionComplainAboutReview
            Wrapper={ActionWithBottomDivider}
            onPress={() => {
              setIsOpen(false);
              onPressAction('complain_about_review');
            }}
          />
        </View>
      }
    >
      <Icon24DotsMenu2 color={colors.g500} />
    </ContextMenuModal>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  actions: { marginVertical: spaces[1], marginHorizontal: spaces[4] },
}));
