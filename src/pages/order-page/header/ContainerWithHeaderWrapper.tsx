import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { getOrderImagePattern } from '@entities/order';
import { getLayoutHeight, Icon24ChevronUp, TOKENS, useIsDropdownOpened } from '@libs/uikit-rn';
import { ContainerWithParallaxHeader, CONTENT_BORDER_RADIUS } from '@widgets/order-card';
import { OrderActions, OrderActionsSkeleton, type OrderMenuActionId } from '../menu/OrderActions';
import { OrderDotsMenu } from '../menu/OrderDotsMenu';
import { useActionsOfStatus } from '../menu/useActionsOfStatus';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';
import {
  useTrackOrderCancelClicked,
  useTrackOrderMenuShown,
  useTrackOrderVisibleInBoTurnedOff,
  useTrackOrderVisibleInBoTurnedOn,
} from '../trackers';
import { OrderScreenTitle } from './OrderScreenTitle';
import { OrderSmallTitleIcon } from './OrderSmallTitleIcon';
import { OrderSmallTitleOnScroll } from './OrderSmallTitleOnScroll';
import { OrderSmallTitleOnTop } from './OrderSmallTitleOnTop';

const fromSection = 'order_menu';

/** Logs and reports each time the menu opens. */
function useReportOpening(isOpened: SharedValue<boolean>): void {
  const trackShown = useTrackOrderMenuShown();
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const report = usePersistCallback(() => {
    trackShown();
    logger.info({ tags: ['#order'] }, 'Dropdown opened', logFetchers);
  });
  useAnimatedReaction(
    () => isOpened.get(),
    (isOpenedNow, before) => {
      if (isOpenedNow && !before) scheduleOnRN(report);
    },
  );
}

/** Closes the menu when one of its rows is pressed, and reports the press. */
function useReportAction(isOpened: SharedValue<boolean>): (action: OrderMenuActionId) => void {
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const trackers: Partial<Record<OrderMenuActionId, (place: { fromSection: string }) => void>> = {
    startSpecSearch: useTrackOrderVisibleInBoTurnedOn(),
    stopSpecSearch: useTrackOrderVisibleInBoTurnedOff(),
    cancel: useTrackOrderCancelClicked(),
  };
  return usePersistCallback((action) => {
    isOpened.set(false);
    logger.info({ msgData: { action } }, 'Menu action clicked', logFetchers);
    trackers[action]?.({ fromSection });
  });
}

type MenuProps = { isOpened: SharedValue<boolean> };

/** The actions are only created once the order's content has risen. */
function Menu({ isOpened }: MenuProps) {
  useActionsOfStatus(useContextAtomValue(({ order }) => order.orderId));
  useReportOpening(isOpened);
  const isRaised = useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const isFetched = useContextAtomValue(({ order }) => order.isFetched);
  const isVisible = useIsDropdownOpened(isOpened);
  if (isRaised && isFetched) return <Actions isOpened={isOpened} />;
  return isVisible && <OrderActionsSkeleton />;
}

function Actions({ isOpened }: MenuProps) {
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const orderTitle = useContextAtomValue(({ order }) => order.title);
  const appointedPrepId = useContextAtomValue(({ order }) => order.appointedPrepId);
  const { simpleStatus } = useContextAtomValue(({ order }) => order.simpleStatus);
  const router = useOrderScreenContext((screen) => screen.router);
  const onActionPress = useReportAction(isOpened);
  return (
    <OrderActions
      orderId={orderId}
      wizardSessionId={wizardSessionId || undefined}
      orderTitle={orderTitle}
      appointedPrepId={appointedPrepId}
      router={router}
      resolveOrderStatus={() => simpleStatus}
      onActionPress={onActionPress}
    />
  );
}

type ContainerWithHeaderWrapperProps = { containerStyle: AnimatedStyle<ViewStyle>; children: ReactNode };

/** The header of an order's screen with its menu, and the order's content below. */
export function ContainerWithHeaderWrapper({ containerStyle, children }: ContainerWithHeaderWrapperProps) {
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  const scrollOffset = useOrderScreenContext(({ render }) => render.scrollOffset);
  const headerHeight = useOrderScreenContext(({ render }) => render.headerHeight);
  const contentTranslateY = useOrderScreenContext(({ render }) => render.bottomSheetTranslateY);
  const containerHeight = useOrderScreenContext(({ render }) => render.containerHeight);
  const dropdownIsOpened = useSharedValue(false);
  return (
    <ContainerWithParallaxHeader
      scrollOffset={scrollOffset}
      headerHeight={headerHeight}
      contentTranslateY={contentTranslateY}
      dropdownIsOpened={dropdownIsOpened}
      contentBorderRadius={CONTENT_BORDER_RADIUS}
      contentComponentStyle={containerStyle}
      onContainerLayout={(event) => containerHeight.set(getLayoutHeight(event))}
      bigTitle={<OrderScreenTitle />}
      smallTitleOnTop={<OrderSmallTitleOnTop />}
      smallTitleOnBottom={<OrderSmallTitleOnScroll />}
      smallTitleIcon={<OrderSmallTitleIcon />}
      dropdownOpenIcon={<OrderDotsMenu />}
      dropdownCloseIcon={<Icon24ChevronUp color={TOKENS.colors.g100} />}
      dropdownOptions={<Menu isOpened={dropdownIsOpened} />}
      optionsStyle={edgeToEdge}
      backgroundPatternImage={wizardSessionId ? getOrderImagePattern(wizardSessionId) : undefined}
    >
      {children}
    </ContainerWithParallaxHeader>
  );
}

/** The menu's rows have their own padding. */
const edgeToEdge = { paddingHorizontal: 0 };
