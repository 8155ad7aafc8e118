import { useCallback } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import {
  SCREENS,
  useFocusEffect,
  useNavigationCommonContext,
  useTransitionSettled,
  useVeltoNavigation,
} from '@libs/navigation';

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

const OUT_OF_VIEW = '100%';

/** Opens an order from its card. While the card travels to the order's screen, a layer takes all touches. */
export function useOrderOpening() {
  const { isFocused, navigate } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const layerTop = useSharedValue<'0%' | '100%'>(OUT_OF_VIEW);
  const settled = useTransitionSettled();
  const liftLayer = useCallback(() => layerTop.set(OUT_OF_VIEW), [layerTop]);
  useAnimatedReaction(
    () => settled.get(),
    () => layerTop.set(OUT_OF_VIEW),
  );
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
