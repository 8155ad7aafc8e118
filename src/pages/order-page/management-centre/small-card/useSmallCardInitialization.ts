import { useEffect, useRef } from 'react';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { useRunningSpecSearchChange } from '../../menu/useChangeSpecSearch';
import { useTrackOrderManagementCenter } from '../../trackers';
import { useIsBoosting } from '../actions/useActualizeOrder';
import type { SmallCardRecord } from '../managementCenter';
import { nextPillPlace } from './pillPlace';
import type { SmallCardHandlers } from './useSmallCardAnimation';

type Options = {
  orderId: string;
  smallCard: SmallCardRecord | null;
  smallCardHandlers: SmallCardHandlers;
  scrollOffset: Readonly<SharedValue<number>>;
  maxScrollOffset: Readonly<SharedValue<number>>;
};

/** Decides when the pill appears, where it is, and when it shows that the server is working. */
export function useSmallCardInitialization({ orderId, smallCard, smallCardHandlers, ...scrolling }: Options) {
  const track = useTrackOrderManagementCenter();
  useLoader(orderId, smallCard, smallCardHandlers);
  usePlaceWhileScrolling(smallCardHandlers, scrolling);

  const isShown = useRef(false);
  /** Called when the texts have been measured. */
  const onContentWidthChange = usePersistCallback((width: number) => {
    const { realContentWidth, runningAction } = smallCardHandlers;
    if (width === 0 || width === realContentWidth.get()) return;
    realContentWidth.set(width);
    if (!isShown.current) {
      isShown.current = true;
      smallCardHandlers.moveToCenterPosition();
      smallCardHandlers.showFromDownToUp().catch(() => {});
      return;
    }
    if (smallCardHandlers.isInCenter()) smallCardHandlers.changeContentSize();
    else smallCardHandlers.changePosition(true);
    if (!runningAction) track('order_advice_shown');
  });
  return { isShowSmallCard: smallCard !== null, onContentWidthChange };
}

/** Shows the server's current action on the order, wherever it was started. */
function useLoader(orderId: string, status: SmallCardRecord | null, { showLoader }: SmallCardHandlers): void {
  const isBoosting = useIsBoosting(orderId);
  const isPublishing = useRunningSpecSearchChange(orderId, status)?.isPublished;
  useEffect(() => {
    if (isBoosting) return showLoader({ type: 'BOOST_ORDER' });
    if (isPublishing) return showLoader({ type: 'PUBLICATE_TO_BO' });
  }, [isBoosting, isPublishing, showLoader]);
}

/** Moves the pill out of the way while the list scrolls down, and back. */
function usePlaceWhileScrolling(
  { changePosition, shouldBeInCenter }: SmallCardHandlers,
  { scrollOffset, maxScrollOffset }: Pick<Options, 'scrollOffset' | 'maxScrollOffset'>,
): void {
  const last = useSharedValue(0);
  useAnimatedReaction(
    () => Math.round(scrollOffset.get()),
    (offset, previous) => {
      const next = nextPillPlace({
        offset,
        previous,
        last: last.get(),
        max: maxScrollOffset.get(),
        isInCenter: shouldBeInCenter.get(),
      });
      if (!next) return;
      last.set(offset);
      scheduleOnRN(changePosition, next === 'center');
    },
  );
}
