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
  INDICATORS_WIDTH,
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
