import { useEffect, useRef } from 'react';
import { useTakesTaps } from '@core/hooks';
import { NBSP } from '@core/russian';
import { useCancelChosenSpecAction } from '@entities/order-chats';
import { SCREENS, SheetScreen, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  bottomSheetHandleStyles,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  showFailure,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';
import {
  type ActionId,
  type SelectedSpecialistAnalyticsPayload,
  trackSelectedSpecialistActionClicked,
} from './chosenAnalytics';

export type CancelChosenSpecModalParams = {
  orderId: string;
  /** The chat with the chosen specialist. */
  chatId: string;
  choosenProfileId: string;
  analyticsPayload: SelectedSpecialistAnalyticsPayload;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.CANCEL_CHOSEN_SPEC]: CancelChosenSpecModalParams;
  }
}

const tellFailure = () => showFailure('Что-то пошло не так');

/** Calls `leave` when something that was possible no longer is. */
function useOnceOver(isPossible: boolean, leave: () => void): void {
  const wasPossible = useRef(false);
  useEffect(() => {
    if (!isPossible && wasPossible.current) leave();
    wasPossible.current = isPossible;
  }, [isPossible, leave]);
}

/** Asks whether the customer really wants to drop the chosen specialist. */
export function CancelChosenSpecModal() {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding();
  const { orderId, chatId, choosenProfileId, analyticsPayload } =
    useVeltoRoute<typeof SCREENS.ORDER.CANCEL_CHOSEN_SPEC>().params;
  // The customer may have closed the sheet while the specialist was being dropped.
  const removeScreen = useScreenRemoval();
  const { cancelChosenSpec, isOrderFetching } = useCancelChosenSpecAction(
    { relType: 'ORDER', relValue: orderId, chatId },
    { onSuccess: removeScreen, onError: tellFailure },
  );
  // The specialist may have been dropped on another device, or the order may be over. In that case there is nothing
  // to ask.
  useOnceOver(Boolean(cancelChosenSpec) || isOrderFetching, removeScreen);
  const trackAction = (actionId: ActionId) =>
    trackSelectedSpecialistActionClicked({
      ...analyticsPayload,
      orderId,
      profileId: choosenProfileId,
      actionId,
    });
  const drop = () => {
    trackAction('snyat');
    cancelChosenSpec?.().catch(() => {}); // the failure has already been reported
  };
  const button = { loading: isOrderFetching, disabled: isOrderFetching };
  const takesTaps = useTakesTaps(); // the button that opened this may be in the same place
  return (
    <SheetScreen
      handleStyle={bottomSheetHandleStyles.absolute}
      contentStyle={[styles.content, { paddingBottom }]}
    >
      {(close) => (
        <>
          <DeprecatedHeading size="m" style={styles.title}>
            {`Отказаться от${NBSP}услуг специалиста?`}
          </DeprecatedHeading>
          <DeprecatedTypography size="l" style={styles.text}>
            {`Мы${NBSP}сообщим, что вы${NBSP}передумали, и${NBSP}опубликуем заказ снова. Вы${NBSP}сможете выбрать нового специалиста.`}
          </DeprecatedTypography>
          <ButtonsGroup flexDirection="column">
            <Button
              {...button}
              color="g200"
              onPress={() => {
                trackAction('keep');
                close();
              }}
            >
              Оставить
            </Button>
            <Button {...button} disabled={isOrderFetching || !takesTaps} color="veltoBrand" onPress={drop}>
              Отказаться
            </Button>
          </ButtonsGroup>
        </>
      )}
    </SheetScreen>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { paddingTop: spaces[8], paddingHorizontal: spaces[6] },
  title: { marginBottom: spaces[3] },
  text: { marginBottom: spaces[6] },
}));
