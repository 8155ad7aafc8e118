import { useEffect } from 'react';
import { logger } from '@core/logger';
import { useCancelChosenSpecAction } from '@entities/order-chats';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { Button, createStyleSheet, showFailure, useStyleSheet } from '@libs/uikit-rn';
import { useSelectedSpecialist, useTrackAction } from './SelectedSpecScreenContext';

/** Opens the screen where the specialist can be dropped. */
export function OtherSpecBlock() {
  const styles = useStyleSheet(sheet);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  const chatId = useSelectedSpecialist((block) => block.chatId) ?? '';
  const isChatsFetched = useSelectedSpecialist((block) => block.isChatsFetched);
  const analyticsPayload = useSelectedSpecialist((block) => block.analyticsPayload);
  const choosenProfileId = useSelectedSpecialist(({ profile }) => profile._id);
  const logFetchers = useSelectedSpecialist((block) => block.logFetchers);
  const { cancelChosenSpec } = useCancelChosenSpecAction({ relType: 'ORDER', relValue: orderId, chatId });
  const trackAction = useTrackAction();
  const { navigate } = useVeltoNavigation();

  // Without the chat, the order can't show the specialist either.
  useEffect(() => {
    if (!isChatsFetched || chatId) return;
    logger.error(
      { tags: ['#order', 'toast'], event: { action: 'getSelectedSpecialistChat' } },
      'Danger toast shown on selected spec screen',
      logFetchers,
    );
    showFailure('Что-то пошло не так');
  }, [isChatsFetched, chatId, logFetchers]);

  if (!cancelChosenSpec) return null;
  const openRefusal = () => {
    trackAction('want_another_prep');
    navigate(SCREENS.ORDER.CANCEL_CHOSEN_SPEC, { orderId, chatId, analyticsPayload, choosenProfileId });
  };
  return (
    <Button color="g200" onPress={openRefusal} style={styles.button}>
      Нужен другой велто
    </Button>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ button: { marginTop: spaces[6] } }));
