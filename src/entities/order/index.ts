export {
  OrderStatusDocument,
  subscribeOrderPrigsSubscription,
  subscribeOrderStatusSubscription,
  useInfiniteOrderByIdQuery,
  useOrderByIdQuery,
} from './api/OrderById.generated';
export { useWasOrderOncePublishedQuery } from './api/WasOrderOncePublished.generated';
export { modifyMutation, modifyQuery, modifyToFileMutation, useEventPublish } from './eventBus';
export {
  getOrderImagePattern,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  ORDER_IMAGE_PATTERN_DRAFT_OPACITY,
} from './image-pattern/imagePattern';
export {
  getPrigStatusText,
  type MachineryItemInfo,
  selectMachineryItems,
  selectMachineryItemsMap,
  selectMachineryStatus,
} from './machinery';
export { canShowPrigsByCount, sortMachineryItems } from './machineryOrder';
export {
  canCancelOrder,
  isChosenScenario,
  orderOncePublishedSelector,
  type OrderScreenInfo,
  type RawOrder,
  selectExecutionDateAndTime,
  selectOrder,
  selectOrderScreenInfo,
  selectToggleBO,
} from './order';
export { orderAnalyticsFetcher } from './orderAnalytics';
export { isNewOrder, rememberNewOrder } from './newOrders';
export { readOrderCard } from './orderCard';
export { useOnViewing, useOnWriting, VIEWING_LASTS } from './orderEvents';
export { getOrderKey, useOrderByIdWithoutSubscriptions } from './orderQuery';
export { OMC_MOCK_FOR_HIDDEN_STATUS, OMC_MOCK_WITH_DISABLED_BOOST, orderInfoMock } from './orderSamples';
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
  type OrderProfileStatusInput,
  type OrderProfileStatusType,
} from './profile-status/profileStatus';
export { useViewingPreps } from './useViewingPreps';
export { useWritingProfiles } from './writingProfiles';
export { OrderPrigsAndListingTitle } from './reveal/OrderPrigsAndListingTitle';
export { useActualMachineryItems, useMachinery } from './reveal/useMachinery';
export { useQueuedPrigs } from './reveal/useQueuedPrigs';
