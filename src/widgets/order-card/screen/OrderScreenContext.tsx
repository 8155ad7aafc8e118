import { memo, type ReactNode, useMemo, useState } from 'react';
import { createContextStore } from '@core/contextStore';
import { useContextAtomValue } from '@entities/order-store';
import { useChatSupportNavigate } from '@entities/support';
import { SCREENS, useChatSupportRouter, useVeltoNavigation } from '@libs/navigation';
import { type OrderScreenRenderValues, useOrderScreenRenderCalc } from './useOrderScreenRenderCalc';
import { useOrderScreenStageCalc } from './useOrderScreenStageCalc';

/** What the screen before knows of the order. The header shows it until the order has come. */
type OrderScreenOpening = {
  title?: string;
  titleHeight?: number;
  viewsCount?: number;
  repliesCount?: number;
};

/** `fromSection` is the place that opened the sheet. */
type ListingSheet = { visible: boolean; fromSection: string };
const closedListing: ListingSheet = { visible: false, fromSection: 'order_all_preps_button' };

/** What an order's screen decides and measures. What the server says of the order is in the order's store. */
export type OrderScreenContextValue = {
  stage: ReturnType<typeof useOrderScreenStageCalc>;
  render: OrderScreenRenderValues;
  router: ReturnType<typeof useOrderScreenRouter>;
  /** They tell each log entry of the screen which order it is about. */
  logFetchers: ReturnType<typeof useLogFetchers>;
  shared: { initTitle?: string; viewsCount?: number; repliesCount?: number };
  /** The sheet with all specialists who suit the order. */
  prigsAndListingBottomSheet: {
    settings: [settings: ListingSheet, setSettings: (settings: ListingSheet) => void];
  };
};

const { ValueProvider, usePart, useRefPart } = createContextStore<OrderScreenContextValue>(
  'OrderScreenContext',
  'Empty OrderScreenContext',
);

export const useOrderScreenContext = usePart;
export const useRefOrderScreenContext = useRefPart;

function useOrderScreenRouter() {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const { navigate } = useVeltoNavigation();
  const goToChatSupport = useChatSupportNavigate(useChatSupportRouter());
  return useMemo(
    () => ({
      goToComplainAboutProfile: (profileId: string) =>
        navigate(SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE, { profileId, orderId }),
      goToChatSupport,
    }),
    [navigate, orderId, goToChatSupport],
  );
}

const useLogFetchers = () => useContextAtomValue(({ page }) => page.logFetchers);

function useStage() {
  return useOrderScreenStageCalc({
    isNewOrder: useContextAtomValue(({ order }) => order.isNew),
    hasSelectedSpec: useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus === 'orderFinished',
    isChosenScenario: useContextAtomValue(({ order }) => order.isChosenScenario),
    repliesMoreThanOne: useContextAtomValue(
      ({ repliesTotal }) => repliesTotal.hasMoreThanOneChatWithMessageFromSpec,
    ),
    isEverythingFetched: useContextAtomValue(({ page }) => page.isEverythingFetched),
    hasEnoughListing: useContextAtomValue(({ listingTotal }) => listingTotal.hasEnoughElements),
  });
}

type OrderScreenContextWrapperProps = {
  routeName: string;
  routeParams: OrderScreenOpening;
  /** The order's card has become the screen. */
  isSharedAnimationComplete: boolean;
  children: ReactNode;
};

export const OrderScreenContextWrapper = memo(function OrderScreenContextWrapper({
  routeName,
  routeParams: { title, titleHeight, viewsCount, repliesCount },
  isSharedAnimationComplete,
  children,
}: OrderScreenContextWrapperProps) {
  const render = useOrderScreenRenderCalc({
    titleHeight,
    isWithRaiseBottomSheetAnimation: routeName === SCREENS.ORDER.DETAIL,
    isSharedAnimationComplete,
  });
  const stage = useStage();
  const router = useOrderScreenRouter();
  const logFetchers = useLogFetchers();
  const [listing, setListing] = useState<ListingSheet>(closedListing);
  const sheet = useMemo<OrderScreenContextValue['prigsAndListingBottomSheet']>(
    () => ({ settings: [listing, setListing] }),
    [listing],
  );
  const value = useMemo<OrderScreenContextValue>(
    () => ({
      stage,
      render,
      router,
      logFetchers,
      shared: { initTitle: title, viewsCount, repliesCount },
      prigsAndListingBottomSheet: sheet,
    }),
    [stage, render, router, logFetchers, title, viewsCount, repliesCount, sheet],
  );
  return <ValueProvider value={value}>{children}</ValueProvider>;
});
