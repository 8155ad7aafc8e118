import { memo, type ReactNode, useMemo, useState } from 'react';
import { useChatSupportNavigate } from '@entities/support';
import { SCREENS, useChatSupportRouter, useVeltoNavigation } from '@libs/navigation';
import { useContextAtomValue } from '../store/context';
import {
  type ListingSheet,
  OrderScreenContextProvider,
  type OrderScreenContextValue,
} from './orderScreenContext';
import { OrderScreenContextWrapperInner } from './OrderScreenContextWrapperInner';
import { useOrderScreenRenderCalc } from './useOrderScreenRenderCalc';
import { useOrderScreenStageCalc } from './useOrderScreenStageCalc';

/** What the previous screen knows about the order. The header shows it until the order has loaded. */
type OrderScreenOpening = {
  title?: string;
  titleHeight?: number;
  viewsCount?: number;
  repliesCount?: number;
};

const closedListing: ListingSheet = { visible: false, fromSection: 'order_all_preps_button' };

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
  /** The order's card has finished turning into the screen. */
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
  const logFetchers = useContextAtomValue(({ page }) => page.logFetchers);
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
  return (
    <OrderScreenContextProvider value={value}>
      <OrderScreenContextWrapperInner />
      {children}
    </OrderScreenContextProvider>
  );
});
