import { useState } from 'react';
import { View } from 'react-native';
import { useClient } from '@entities/client';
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
  /** The customer who wrote the review. Their own reviews have no menu. */
  authorId: string;
  onPressAction: (action: 'complain_about_review') => void;
};

/** The menu of actions for another customer's review. */
export function ReviewContextMenu({ authorId, onPressAction }: ReviewContextMenuProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { data: customer } = useClient();
  if (authorId === customer?.id) return null;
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
