export { buildLocalEventContextHelpers, EventProvider, useEventSubscribe } from './localEventBus';
export { fetchAgainOnce } from './useLiveUpdates';
