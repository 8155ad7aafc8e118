import { useBool, usePersistCallback } from '@core/hooks';
import { EVENTS } from '@features/wizard';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import type { SummaryEvent } from '../data/summary';

type Options = { events: readonly SummaryEvent[]; createNewOrder: () => unknown };

/** An existing order for the same service, until the customer decides to create another one. */
export function useOrderExists({ events, createNewOrder }: Options) {
  const navigation = useVeltoNavigation();
  const [isDismissed, dismiss] = useBool(false);
  const event = isDismissed ? undefined : events.find((each) => each?.type === EVENTS.ORDER_EXISTS);

  const onOrderExistsAction = usePersistCallback(({ openOrder }: { openOrder: boolean }) => {
    const orderId = event && 'orderId' in event ? event.orderId : null;
    if (openOrder && orderId) {
      navigation.navigateWithRemoveLastScreens({
        screen: SCREENS.ORDER.DETAIL,
        params: { orderId, wizardSessionId: null },
        removeCount: 1,
      });
      return;
    }
    createNewOrder();
    dismiss();
  });
  return { isOrderExists: event !== undefined, onOrderExistsAction };
}
