import { createContext } from 'react';
import { buildUseEventPublish, buildUseEventSubscribe } from './eventHooks';
import { buildEventProvider } from './EventProvider';
import type { EventTable } from './eventTable';
import { buildModifyMutation } from './modifyMutation';
import { buildModifyQuery } from './modifyQuery';
import { buildModifyToFileMutation } from './modifyToFileMutation';
import { buildRegisterQuery } from './registerQuery';
import type { Topics } from './topics';
import { buildUseLiveUpdates } from './useLiveUpdates';

/** Creates a separate bus. The app has only one; tests create theirs, with their own topics. */
export function buildEventContextWithHelpers<OwnTopics>() {
  const EventContext = createContext<EventTable<OwnTopics> | null>(null);
  const register = buildRegisterQuery<OwnTopics>();
  const useEventPublish = buildUseEventPublish(EventContext);
  return {
    EventProvider: buildEventProvider(EventContext, register),
    useEventPublish,
    useEventSubscribe: buildUseEventSubscribe(EventContext),
    modifyQuery: buildModifyQuery(register, useEventPublish),
    modifyMutation: buildModifyMutation(useEventPublish),
    modifyToFileMutation: buildModifyToFileMutation(),
    useLiveUpdates: buildUseLiveUpdates(useEventPublish),
  };
}

const { EventProvider, ...helpers } = buildEventContextWithHelpers<Topics>();
export { EventProvider };
export const { useEventSubscribe } = helpers;

/** The app's only bus. The argument has no effect. */
export const buildLocalEventContextHelpers = (_options?: unknown) => helpers;
