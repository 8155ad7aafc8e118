import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type ScrollEvent, useSharedValue } from 'react-native-reanimated';
import {
  getLayoutHeight,
  IntersectionObserverContext,
  type ListRef,
  MicroBottomSheet,
  NavigationBarPlaceholder,
} from '@libs/uikit-rn';
import { useOrderScreenContext, useTrackPageListingShown } from '@widgets/order-card';
import { OrderPrigsAndListingList } from './OrderPrigsAndListingList';

/** By then the sheet has risen, even if its list is slow. */
const RISEN_AFTER = 500;
const hitSettings = { minVisiblePercent: 50, minFillViewportPercent: 50 };

/** Reports which cards are seen, once the sheet has risen. */
function useObservedList() {
  const list = useRef<ListRef>(null);
  const scrollOffset = useSharedValue(0);
  const scrollHeight = useSharedValue(0);
  const canStartObserving = useSharedValue(false);
  useEffect(() => {
    const timer = setTimeout(() => canStartObserving.set(true), RISEN_AFTER);
    return () => clearTimeout(timer);
  }, [canStartObserving]);
  const observed = useMemo(
    () => ({
      scrollOffset,
      scrollHeight,
      canStartObserving,
      hitSettings,
      getScrollableNode: () => list.current?.getScrollableNode(),
    }),
    [scrollOffset, scrollHeight, canStartObserving],
  );
  const listProps = {
    ref: list,
    onLayout: (event: Parameters<typeof getLayoutHeight>[0]) => scrollHeight.set(getLayoutHeight(event)),
    onScrollWorklet: ({ contentOffset }: ScrollEvent) => {
      'worklet';
      scrollOffset.set(contentOffset.y);
    },
    onLoad: () => canStartObserving.set(true),
  };
  return { observed, listProps };
}

/** The sheet with everybody who suits the order. */
export const OrderPrigsBottomSheet = memo(function OrderPrigsBottomSheet({
  onClose,
}: {
  onClose: () => void;
}) {
  const [{ fromSection }] = useOrderScreenContext(
    ({ prigsAndListingBottomSheet }) => prigsAndListingBottomSheet.settings,
  );
  const trackShown = useTrackPageListingShown();
  useEffect(() => trackShown(fromSection), [trackShown, fromSection]);
  const { observed, listProps } = useObservedList();
  return (
    <IntersectionObserverContext value={observed}>
      <MicroBottomSheet onClosed={onClose} style={styles.sheet}>
        <OrderPrigsAndListingList {...listProps} />
      </MicroBottomSheet>
      <NavigationBarPlaceholder />
    </IntersectionObserverContext>
  );
});

const styles = StyleSheet.create({ sheet: { position: 'absolute', top: 0, left: 0, zIndex: 5 } });
