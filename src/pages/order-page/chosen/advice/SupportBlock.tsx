import type { SelectedSpecialistRouter } from '@entities/order-chats';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import picture from '../pictures/support.png';
import { useTrackAction } from '../SelectedSpecScreenContext';
import { AdviceTile } from './AdviceTile';

export function SupportBlock({ orderId, router }: { orderId: string; router: SelectedSpecialistRouter }) {
  const styles = useStyleSheet(sheet);
  const trackAction = useTrackAction();
  const ask = () => {
    trackAction('support');
    router.goToChatSupport(orderId, false, 'nazn_prep');
  };
  return (
    <AdviceTile
      title={'Связаться\nс поддержкой'}
      picture={picture}
      pictureStyle={styles.picture}
      onPress={ask}
    />
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  picture: { bottom: spaces[4], width: 66, height: 70 },
}));
