import { useCallback } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { SCREENS, useFocusEffect, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';

/** What a card knows about its order, shown first on the order's screen. */
export type OpenedOrder = {
  orderId: string;
  title: string;
  wizardSessionId: string | null;
  viewsCount: number;
  repliesCount: number;
};

export type OrderOpening = {
  /** Runs on the UI thread, in the same frame as the press on an order's card. */
  onCardPressWorklet: () => void;
  onOrderOpen: (order: OpenedOrder) => void;
};

/** The position of the layer that blocks touches (see `TouchBlocker`). */
export type LayerTop = '0%' | '100%';
export const OUT_OF_VIEW: LayerTop = '100%';

/** In milliseconds. For so long after a sheet has closed, the tap that closed it may still be followed by another. */
const SECOND_TAP = 400;

/**
 * Opens an order from its card. While the card moves to the order's screen, a layer blocks all touches. It also catches
 * a second tap on what has closed a sheet, which would open the card behind it.
 */
export function useOrderOpening() {
  const { isFocused, navigate } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const layerTop = useSharedValue<LayerTop>(OUT_OF_VIEW);
  const liftLayer = useCallback(() => layerTop.set(OUT_OF_VIEW), [layerTop]);
  useFocusEffect(
    useCallback(() => {
      layerTop.set('0%');
      const timer = setTimeout(liftLayer, SECOND_TAP);
      return () => clearTimeout(timer);
    }, [layerTop, liftLayer]),
  );

  const onCardPressWorklet = useCallback(() => {
    'worklet';
    layerTop.set('0%');
  }, [layerTop]);
  const onOrderOpen = useCallback(
    (order: OpenedOrder) => {
      ignoreNavigatingRef.current = true;
      navigate(SCREENS.ORDER.DETAIL, order);
      // Nothing has opened, so there will be no event that removes the layer.
      if (isFocused()) liftLayer();
    },
    [ignoreNavigatingRef, isFocused, liftLayer, navigate],
  );
  return { layerTop, onCardPressWorklet, onOrderOpen };
}
