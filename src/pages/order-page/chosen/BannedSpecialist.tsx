import { View } from 'react-native';
import type { OrderScreenInfo } from '@entities/order';
import { BannedStateSelectedSpec, type SelectedSpecialistRouter } from '@entities/order-chats';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { useContextMapAtomValueNullable } from '../store/context';

type BannedSpecialistProps = {
  profile: NonNullable<OrderScreenInfo['appointedProfile']>;
  orderId: string;
  chatId?: string;
  router: SelectedSpecialistRouter;
};

/** If the chosen specialist has been blocked, only a warning is shown. */
export function BannedSpecialist({ profile, orderId, chatId = '', router }: BannedSpecialistProps) {
  const styles = useStyleSheet(sheet);
  const { _id: id, avatar, onlineStatus, reviewsCount, shortName } = profile;
  const main = useContextMapAtomValueNullable(({ profiles }) => profiles.main, id);
  const online = useContextMapAtomValueNullable(({ profiles }) => profiles.online, id);
  return (
    <View style={styles.card}>
      <BannedStateSelectedSpec
        profile={{ id, name: main?.abbreviatedName ?? shortName, avatar, reviewsCount }}
        onlineStatusText={online?.text ?? onlineStatus?.text ?? ''}
        orderId={orderId}
        chatId={chatId}
        router={router}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ card: { paddingVertical: spaces[6] } }));
