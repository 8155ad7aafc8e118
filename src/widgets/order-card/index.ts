export { OrderCard } from './card/OrderCard';
export { OrderCardDotsMenu } from './card/OrderCardDotsMenu';
export { OrderCardIndicators } from './card/OrderCardIndicators';
export {
  orderCardResizeStyle,
  useOrderCardIndicatorsSharedStyle,
  useOrderCardTitleContainerSharedStyle,
  useOrderCardTitleSharedStyle,
  useOrderScreenStatusDisappearance,
  useOrderScreenTitleDisappearance,
  useSharedAppearanceAnimation,
  useSharedDisappearanceStyle,
} from './flights';
export { AnimatedFastImage, BackgroundColor, ImageBackgroundFiller } from './header/Background';
export { ContainerWithParallaxHeader } from './header/ContainerWithParallaxHeader';
export {
  CARD_PRESS_SCALE,
  CONTENT_BORDER_RADIUS,
  HEADER_IMAGE_PATTERN_DEFAULT_OPACITY,
  HEADER_MASK_HEIGHT,
  INDICATORS_WIDTH,
  MARGIN_ORDER_CARD,
  PADDING_BODY,
  PADDING_ORDER_CARD,
  TITLE_MAX_HEIGHT,
  TITLE_MAX_NUMBER_OF_LINES,
  TITLES_BOTTOM_PADDING,
} from './layout';
export { Block, BlockPartContent, Title, TitleContainer, TitleRowStyled } from './panel/Block';
export { ContainerWithHeaderWrapper } from './screen/ContainerWithHeaderWrapper';
export { OrderToast } from './menu/OrderToast';
export { useCancelOrder } from './menu/useCancelOrder';
export { useChangeSpecSearch } from './menu/useChangeSpecSearch';
export { useHeaderTop } from './header/useHeaderTop';
export { PATTERN_LIFT } from './patternFlight';
export { OrderBackground } from './screen/OrderBackground';
export {
  type OrderScreenContextValue,
  useOrderScreenContext,
  useRefOrderScreenContext,
} from './screen/orderScreenContext';
export { OrderScreenContextWrapper } from './screen/OrderScreenContextWrapper';
export { OrderScreenTitle } from './screen/OrderScreenTitle';
export { OrderSmallTitleIcon } from './screen/OrderSmallTitleIcon';
export { OrderSmallTitleOnScroll } from './screen/OrderSmallTitleOnScroll';
export { OrderSmallTitleOnTop } from './screen/OrderSmallTitleOnTop';
export {
  useTrackChatListShown,
  useTrackChatShown,
  useTrackListingMinimizedClicked,
  useTrackListingPrepCardSeen,
  useTrackListingPrepClicked,
  useTrackMachineryStatusShown,
  useTrackOrderManagementCenter,
  useTrackPageListingShown,
  useTrackPrepIsTyping,
  useTrackZayavkaMinimizedClicked,
} from './screen/trackers';
export { useAppearanceAnimation } from './screen/useAppearanceAnimation';
export { getOrderIdSharedElement, getOrderSharedId, ORDER_CARD_SHARED_PARTS } from './sharedIds';
export { useOrderCardTitleHeading, useOrderCardTitleWidth, useOrderScreenTitleHeading } from './titleHeading';
