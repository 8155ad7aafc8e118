export { useWasOrderOncePublishedQuery } from './api/WasOrderOncePublished.generated';
export {
  getOrderImagePattern,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  ORDER_IMAGE_PATTERN_DRAFT_OPACITY,
} from './image-pattern/imagePattern';
export { type MachineryItemInfo, selectMachineryItemsMap } from './machinery';
export {
  canCancelOrder,
  isChosenScenario,
  orderOncePublishedSelector,
  type OrderScreenInfo,
  selectOrderScreenInfo,
} from './order';
export { orderAnalyticsFetcher, type SeamlessOrderBase } from './orderAnalytics';
export { useOrderByIdWithoutSubscriptions } from './orderQuery';
export {
  getSimpleStatus,
  getTitleForSimpleStatus,
  ORDER_STATUSES,
  type OrderSimpleStatus,
} from './simpleStatus';
export { getIconForSimpleStatus } from './SimpleStatusIcon';
export { useOrderById } from './useOrderById';
export { useChangeOrderBoStatus } from './useChangeOrderBoStatus';
