export { OrderCard, type OrderCardProps } from './card/OrderCard';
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
export {
  CARD_PRESS_SCALE,
  INDICATORS_WIDTH,
  MARGIN_ORDER_CARD,
  PADDING_BODY,
  PADDING_ORDER_CARD,
  TITLE_MAX_HEIGHT,
  TITLE_MAX_NUMBER_OF_LINES,
} from './layout';
export {
  getOrderIdSharedElement,
  getOrderSharedId,
  ORDER_CARD_SHARED_PARTS,
  type OrderCardSharedElementId,
} from './sharedIds';
export { useOrderCardTitleHeading, useOrderCardTitleWidth, useOrderScreenTitleHeading } from './titleHeading';
