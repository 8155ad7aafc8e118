import { useCallback } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { SCREENS, useFocusEffect, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';

/** What a card knows of its order, for the order's screen to begin with. */
export type OpenedOrder = {
  orderId: string;
  title: string;
  wizardSessionId: string | null;
  viewsCount: number;
  repliesCount: number;
};

export type OrderOpening = {
  /** Runs on the UI thread, in the frame in which an order's card is pressed. */
  onCardPressWorklet: () => void;
  onOrderOpen: (order: OpenedOrder) => void;
};

/** Where the layer stands that takes all touches, see `TouchBlocker`. */
export type LayerTop = '0%' | '100%';
export const OUT_OF_VIEW: LayerTop = '100%';

/** Opens an order from its card. While the card travels to the order's screen, a layer takes all touches. */
export function useOrderOpening() {
  const { isFocused, navigate } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const layerTop = useSharedValue<LayerTop>(OUT_OF_VIEW);
  const liftLayer = useCallback(() => layerTop.set(OUT_OF_VIEW), [layerTop]);
  useFocusEffect(liftLayer);

  const onCardPressWorklet = useCallback(() => {
    'worklet';
    layerTop.set('0%');
  }, [layerTop]);
  const onOrderOpen = useCallback(
    (order: OpenedOrder) => {
      ignoreNavigatingRef.current = true;
      navigate(SCREENS.ORDER.DETAIL, order);
      // Then nothing has opened, and nothing will tell that it has.
      if (isFocused()) liftLayer();
    },
    [ignoreNavigatingRef, isFocused, liftLayer, navigate],
  );
  return { layerTop, onCardPressWorklet, onOrderOpen };
}
