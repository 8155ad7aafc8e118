import { buildLocalEventContextHelpers } from '@core/event-bus';

export const {
  modifyMutation,
  modifyQuery,
  modifyToFileMutation,
  useEventPublish,
  useEventSubscribe,
  useLiveUpdates,
} = buildLocalEventContextHelpers();
