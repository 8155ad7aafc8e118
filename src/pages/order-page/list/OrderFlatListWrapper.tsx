import { memo, useEffect, useMemo, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useRefetchFailed } from '@core/hooks';
import { IntersectionObserverContext } from '@libs/uikit-rn';
import { useFlatListSettingsForSelectedSpecialist } from '../chosen/useFlatListSettingsForSelectedSpecialist';
import { useFlatListSettingsForReplies } from '../replies/useFlatListSettingsForReplies';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';
import { useFlatListSettingsForPrigsAndListing } from '../suggested/useFlatListSettingsForPrigsAndListing';
import { OrderErrorWithRetry } from './OrderErrorWithRetry';
import { OrderFlatList } from './OrderFlatList';
import { OrderListSkeleton } from './OrderListSkeleton';

const FADE_TIME = 200;
const hitSettings = { minVisiblePercent: 50, minFillViewportPercent: 50 };

/** The order or its replies couldn't be loaded. */
function useHasFailed(): boolean {
  const isOrderFetched = useContextAtomValue(({ order }) => order.isFetched);
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const orderError = useContextAtomValue(({ order }) => order.error);
  const repliesError = useContextAtomValue(({ repliesTotal }) => repliesTotal.error);
  return Boolean((isOrderFetched && orderError) || (areRepliesFetched && repliesError));
}

/** Lets the blocks report what the customer has seen of them, once they are in place. */
function useObservedList() {
  const list = useRef<ScrollView>(null);
  const scrollOffset = useOrderScreenContext(({ render }) => render.scrollOffset);
  const scrollHeight = useOrderScreenContext(({ render }) => render.containerHeight);
  const topOffset = useOrderScreenContext(({ render }) => render.scrollListTopOffset);
  const isEverythingFetched = useContextAtomValue(({ page }) => page.isEverythingFetched);
  const hasRisen = useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const hasOpened = useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished);
  const canStartObserving = useSharedValue(false);
  useEffect(
    () => canStartObserving.set(isEverythingFetched && hasRisen && hasOpened),
    [canStartObserving, isEverythingFetched, hasRisen, hasOpened],
  );
  const observed = useMemo(
    () => ({
      scrollOffset,
      scrollHeight,
      hitSettings,
      getScrollableNode: () => list.current?.getScrollableNode(),
      topOffset,
      elementsOffset: topOffset,
      canStartObserving,
      isWhole: true,
    }),
    [scrollOffset, scrollHeight, topOffset, canStartObserving],
  );
  return { list, observed };
}

/** Everything that the list shows has loaded, and its place is free. */
function useIsReady(): boolean {
  const isStageReady = useOrderScreenContext(({ stage }) => stage.state.isReady);
  const hasOpened = useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished);
  const isOrderFetched = useContextAtomValue(({ order }) => order.isFetched);
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  return isStageReady && hasOpened && isOrderFetched && areRepliesFetched;
}

/** The content below the header of an order's screen: the order's list, a skeleton or an error. */
export const OrderFlatListWrapper = memo(function OrderFlatListWrapper() {
  const isReady = useIsReady();
  if (useHasFailed()) return <FailedList />;
  return isReady ? <ReadyList /> : <OrderListSkeleton />;
});

function FailedList() {
  const topOffset = useOrderScreenContext(({ render }) => render.totalHeight);
  const orderError = useContextAtomValue(({ order }) => order.error);
  const { refetch: refetchOrder } = useContextAtomValue(({ order }) => order.refetch);
  const refetchFailed = useRefetchFailed();
  const retry = () => {
    if (orderError) void refetchOrder(); // the server may have answered that it doesn't know the order
    refetchFailed();
  };
  return <OrderErrorWithRetry topOffset={topOffset} onRetry={retry} />;
}

function ReadyList() {
  const render = useOrderScreenContext((screen) => screen.render);
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const hasRisen = useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const selectedSpecialist = useFlatListSettingsForSelectedSpecialist();
  const replies = useFlatListSettingsForReplies();
  const prigsAndListing = useFlatListSettingsForPrigsAndListing();
  const { list, observed } = useObservedList();
  return (
    <IntersectionObserverContext value={observed}>
      <OrderFlatList
        list={list}
        selectedSpecialist={selectedSpecialist}
        replies={replies}
        prigsAndListing={prigsAndListing}
        scrollOffset={render.scrollOffset}
        contentSizeHeight={render.contentSizeHeight}
        initialHeightSkip={render.totalHeight}
        heightWithoutHeader={render.containerHeightWithoutHeader}
        canStartAppearanceAnimation={hasRisen}
        appearanceAnimationDuration={FADE_TIME}
        orderId={orderId}
        logFetchers={logFetchers}
      />
    </IntersectionObserverContext>
  );
}
