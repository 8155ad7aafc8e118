export { buildLocalEventContextHelpers, EventProvider, useEventSubscribe } from './localEventBus';
export type { EventHandlerHelpers, ModifyQueryOptions } from './modifyQuery';
export type { Topics } from './topics';
export { fetchAgainOnce } from './useLiveUpdates';
