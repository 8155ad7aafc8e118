export { useWasOrderOncePublishedQuery } from './api/WasOrderOncePublished.generated';
export {
  getOrderImagePattern,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  ORDER_IMAGE_PATTERN_DRAFT_OPACITY,
} from './image-pattern/imagePattern';
export { type MachineryItemInfo, selectMachineryItemsMap } from './machinery';
export { canShowPrigsByCount, sortMachineryItems } from './machineryOrder';
export {
  canCancelOrder,
  isChosenScenario,
  orderOncePublishedSelector,
  type OrderScreenInfo,
  type RawOrder,
  selectOrder,
  selectOrderScreenInfo,
} from './order';
export { orderAnalyticsFetcher } from './orderAnalytics';
export { isNewOrder, rememberNewOrder } from './newOrders';
export { readOrderCard } from './orderCard';
export { useOnViewing, useOnWriting, VIEWING_LASTS } from './orderEvents';
export { getOrderKey, useOrderByIdWithoutSubscriptions } from './orderQuery';
export type { CancelPollScreenParams } from './routes';
export {
  getSimpleStatus,
  getTitleForSimpleStatus,
  ORDER_STATUSES,
  type OrderSimpleStatus,
  readSimpleStatus,
  WAITING_REPLIES_STATUS_TEXT,
} from './simpleStatus';
export { getIconForSimpleStatus } from './SimpleStatusIcon';
export { useOrderById } from './useOrderById';
export { useChangeOrderBoStatus } from './useChangeOrderBoStatus';
export { OrderProfileStatusIcon } from './profile-status/OrderProfileStatusIcon';
export {
  getDefaultDescriptionForOrderProfileStatus,
  getOrderProfileStatus,
  getOrderProfileStatusFiltered,
  type OrderProfileStatus,
  type OrderProfileStatusDescription,
  type OrderProfileStatusType,
} from './profile-status/profileStatus';
export { useViewingPreps } from './useViewingPreps';
export { useWritingProfiles } from './writingProfiles';
export { OrderPrigsAndListingTitle } from './reveal/OrderPrigsAndListingTitle';
export { useActualMachineryItems, useMachinery } from './reveal/useMachinery';
export { useQueuedPrigs } from './reveal/useQueuedPrigs';
