import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';
import { OrderManagementCenter } from './OrderManagementCenter';

/** The management centre appears this many milliseconds after the screen has opened. */
const COMES_AFTER = 400;

function useIsReady(): boolean {
  const hasOpened = useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (!hasOpened) return;
    const timer = setTimeout(() => setIsReady(true), COMES_AFTER);
    return () => clearTimeout(timer);
  }, [hasOpened]);
  return isReady;
}

/** The server's advice on the order, shown above its replies. */
export const OrderManagementCenterWrapper = () => useIsReady() && <Advice />;

function Advice() {
  const { height } = useWindowDimensions();
  const { scrollOffset, contentSizeHeight } = useOrderScreenContext(({ render }) => render);
  const hasReplies = useOrderScreenContext(({ stage }) => stage.state.replies.stage !== 'hide');
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const isOrderFetched = useContextAtomValue(({ order }) => order.isFetched);
  const isBeingPublished = useContextAtomValue(({ order }) => order.isBeingPublished);
  const omcData = useContextAtomValue(({ order }) => order.orderManagementCenter);
  const { refetch } = useContextAtomValue(({ order }) => order.refetch);
  const isChatsFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const viewedPrigsIds = useContextAtomValue(({ lists }) => lists.viewedPrigs);
  const maxScrollOffset = useDerivedValue(() => Math.abs(height - contentSizeHeight.get()));
  if (!omcData || !isOrderFetched || !isChatsFetched || !hasReplies) return null;
  if (isBeingPublished) return null; // the server still calls the order hidden
  return (
    <OrderManagementCenter
      {...{ omcData, orderId, viewedPrigsIds, scrollOffset, maxScrollOffset, logFetchers }}
      refetchOrder={() => void refetch()}
    />
  );
}
