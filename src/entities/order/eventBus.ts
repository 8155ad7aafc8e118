import { buildLocalEventContextHelpers } from '@core/event-bus';

export const { modifyMutation, modifyQuery, modifyToFileMutation, useEventPublish, useLiveUpdates } =
  buildLocalEventContextHelpers();
