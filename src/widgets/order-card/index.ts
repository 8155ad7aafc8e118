export { OrderCard } from './card/OrderCard';
export { OrderCardDotsMenu } from './card/OrderCardDotsMenu';
export { OrderCardIndicators } from './card/OrderCardIndicators';
export {
  orderCardResizeStyle,
  scaleOfScreen,
  useOrderCardIndicatorsSharedStyle,
  useOrderCardTitleContainerSharedStyle,
  useOrderCardTitleSharedStyle,
  useOrderScreenStatusDisappearance,
  useOrderScreenTitleDisappearance,
  useSharedAppearanceAnimation,
  useSharedDisappearanceStyle,
} from './flights';
export {
  AnimatedFastImage,
  Background,
  BackgroundColor,
  BackgroundOverlay,
  BackgroundWithoutContainer,
  ImageBackgroundFiller,
} from './header/Background';
export { ContainerWithParallaxHeader } from './header/ContainerWithParallaxHeader';
export { useHeaderWithDropdownSafeTop } from './header/useHeaderWithDropdownSafeTop';
export {
  CARD_PRESS_SCALE,
  CONTENT_BORDER_RADIUS,
  HEADER_IMAGE_PATTERN_DEFAULT_OPACITY,
  HEADER_MASK_HEIGHT,
  INDICATORS_WIDTH,
  MARGIN_ORDER_CARD,
  PADDING_BODY,
  PADDING_ORDER_CARD,
  STATUS_HEIGHT,
  TITLE_MAX_HEIGHT,
  TITLE_MAX_NUMBER_OF_LINES,
  TITLES_BOTTOM_PADDING,
} from './layout';
export { OrderPart } from './OrderPart';
export { PATTERN_LIFT, patternLeavesScreen } from './patternFlight';
export {
  getOrderIdSharedElement,
  getOrderSharedId,
  ORDER_CARD_SHARED_PARTS,
  type OrderCardSharedElementId,
} from './sharedIds';
export { useOrderCardTitleHeading, useOrderCardTitleWidth, useOrderScreenTitleHeading } from './titleHeading';
