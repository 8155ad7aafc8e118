import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { getLayoutHeight } from '@libs/uikit-rn';
import { Block } from '../block/Block';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';
import { OrderSelectedSpecialist } from './OrderSelectedSpecialist';
import { useIsChosenBanned } from './useIsChosenBanned';

/** The first block on an order's screen once a specialist is chosen. */
export function OrderSelectedSpecialistBlock() {
  const { orderId, appointedPrepId, isReplyFetched, minHeight, router, visible } = useOrderFlatListContext(
    ({ selectedSpecialist }) => selectedSpecialist,
  );
  const logFetchers = useOrderFlatListContext((list) => list.logFetchers);
  const setStartedRendering = useOrderFlatListContext(({ render }) => render.setSelectedSpecStartedRendering);
  useEffect(() => {
    if (visible) setStartedRendering(true);
  }, [visible, setStartedRendering]);

  const isBanned = useIsChosenBanned();
  const bannedHeight = useSharedValue(0);
  // The warning is as high as its text. Everything else fills the screen, so that nothing jumps while it loads.
  const height = useAnimatedStyle(() => ({ minHeight: isBanned ? bannedHeight.get() : minHeight.get() }));
  if (!visible) return null;
  return (
    <Block
      style={height}
      onLayout={(event) => {
        if (isBanned) bannedHeight.set(getLayoutHeight(event));
      }}
    >
      <OrderSelectedSpecialist
        orderId={orderId}
        appointedPrepId={appointedPrepId ?? ''}
        isReplyFetched={isReplyFetched}
        router={router}
        logFetchers={logFetchers}
      />
    </Block>
  );
}
