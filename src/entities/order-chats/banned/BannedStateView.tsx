import { View } from 'react-native';
import { useFocusEffect } from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';
import { BannedProfileCard, Choices } from './BannedProfileCard';
import { useAnalytics } from './useAnalytics';
import type { BannedProfile } from './useBannedProfileObserver';

type Props = {
  profile: BannedProfile;
  onlineStatusText?: string | null;
  goToMainPress: () => void;
  goToNewOrderPress: () => void;
};

/** Shown instead of a blocked specialist's profile. */
export function BannedStateView({ profile, onlineStatusText, goToMainPress, goToNewOrderPress }: Props) {
  const styles = useStyleSheet(sheet);
  const { onBannedProfileShown, onBannedProfileActionClicked } = useAnalytics({
    profile,
    onlineStatusText,
    fromSection: 'page_prep',
  });
  useFocusEffect(onBannedProfileShown);
  const goToMain = () => {
    goToMainPress();
    onBannedProfileActionClicked('return_to_main_screen');
  };
  const goToNewOrder = () => {
    goToNewOrderPress();
    onBannedProfileActionClicked('create_new_order');
  };
  return (
    <View style={styles.state}>
      <DeprecatedHeading size="m">Этот специалист заблокирован</DeprecatedHeading>
      <BannedProfileCard
        showTopDivider={false}
        avatar={profile.avatar}
        name={profile.name}
        contentText="На него жаловались клиенты или он подозрительно себя вёл. Чтобы найти нового специалиста, создайте заказ."
        footer={
          <Choices
            calm={{ text: 'На главную', onPress: goToMain }}
            main={{ text: 'Создать новый заказ', onPress: goToNewOrder }}
          />
        }
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ state: { gap: spaces[6] } }));
