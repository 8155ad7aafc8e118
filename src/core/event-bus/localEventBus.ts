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

/** A bus of its own. The app has one; tests make theirs, with topics of their own. */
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

/** The app's one bus. The argument has no effect: everybody gets the same. */
export const buildLocalEventContextHelpers = (_options?: unknown) => helpers;
