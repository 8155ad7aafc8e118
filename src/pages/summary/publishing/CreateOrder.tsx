import { type RefObject, useEffect, useState } from 'react';
import { usePersistCallback, useTakesTaps } from '@core/hooks';
import { SCREENS, useIsFocused, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';
import { ActiveCreateButton } from './ActiveCreateButton';
import { DisabledCreateButton } from './DisabledCreateButton';
import type { OrderCreateStatus, PublishFailureInfo } from './publishStatus';
import { calculateOrderCreateStatus } from './publishSteps';
import { type OrderCreationCallbacks, useOrderCreation } from './useOrderCreation';

type CreateOrderProps = OrderCreationCallbacks & {
  /** "CAN_ORDER_CREATE", or what is still missing from the order. */
  orderButtonState: string;
  contentLayoutHeight: number;
  sessionId: string;
  title: string;
  titleHeightRef: RefObject<number>;
  /** Only the chosen specialist receives the order, so it doesn't have to be published. */
  orderForChosenSpec?: boolean;
  setOrderCreateStatus: (status: OrderCreateStatus) => void;
  onPressDisabledCreateButton: () => void;
  /** Called before the request. */
  onOrderCreationStarted: () => void;
  onErrorPublishGoToMainScreenButtonClick: (failure: PublishFailureInfo) => void;
  onErrorPublishGoToSupportScreenButtonClick: (failure: PublishFailureInfo) => void;
  trackPublishClicked: () => void;
};

/** Publishes a new order from its summary, and opens it. */
export function CreateOrder({
  orderButtonState,
  contentLayoutHeight,
  sessionId,
  title,
  titleHeightRef,
  orderForChosenSpec = true,
  setOrderCreateStatus,
  onPressDisabledCreateButton,
  onOrderCreationStarted,
  onOrderCreated,
  onOrderCreationFailed,
  onErrorPublishGoToMainScreenButtonClick,
  onErrorPublishGoToSupportScreenButtonClick,
  trackPublishClicked,
}: CreateOrderProps) {
  const navigation = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const [isSuccessShown, setIsSuccessShown] = useState(false);
  const { publishing, createOrder } = useOrderCreation({
    sessionId,
    orderForChosenSpec,
    onOrderCreated,
    onOrderCreationFailed,
  });
  const { orderId, failure } = publishing;
  const status = calculateOrderCreateStatus(publishing);
  useEffect(() => setOrderCreateStatus(status), [setOrderCreateStatus, status]);

  const publish = () =>
    createOrder(() => {
      onOrderCreationStarted();
      navigation.setOptions({ gestureEnabled: false });
      trackPublishClicked();
    });
  const openOrder = usePersistCallback(() => {
    if (!orderId) return;
    ignoreNavigatingRef.current = true; // nothing else leads on from here
    navigation.replaceWithRemoveScreens({
      screen: SCREENS.ORDER.DETAIL_NEW,
      params: { orderId, title, wizardSessionId: sessionId, titleHeight: titleHeightRef.current },
      startRemoveIndex: 1,
      removeCount: navigation.getState().routes.length - 2, // all except the first and the current one
    });
  });
  // The customer may have opened something else in the meantime, for example from a notification.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isSuccessShown && isFocused) openOrder();
  }, [isSuccessShown, isFocused, openOrder]);

  const isComplete = orderButtonState === 'CAN_ORDER_CREATE';
  const takesTaps = useTakesTaps(isFocused && isComplete); // the questionnaire's last button was in the same place
  if (!isComplete)
    return (
      <DisabledCreateButton
        orderButtonState={orderButtonState}
        orderForChosenSpec={orderForChosenSpec}
        onPress={onPressDisabledCreateButton}
      />
    );
  return (
    <ActiveCreateButton
      key={`${title}-${contentLayoutHeight}`}
      status={status}
      screenHeight={contentLayoutHeight}
      validationError={failure}
      orderForChosenSpec={orderForChosenSpec}
      disabled={!takesTaps}
      onPress={publish}
      onError={() => navigation.setOptions({ gestureEnabled: true })}
      onAnimationComplete={() => setIsSuccessShown(true)}
      onGoToMainScreen={() => failure && onErrorPublishGoToMainScreenButtonClick(failure)}
      onGoToSupportScreen={() => failure && onErrorPublishGoToSupportScreenButtonClick(failure)}
    />
  );
}
