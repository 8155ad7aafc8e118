import { useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { CHAT_EVENTS, type ChatEvent, type ChatEventKey, type ChatEventLevel } from './chatEvents';
import { eventReporter } from './eventReporter';

type Options = {
  /** Includes in each event whether it is the first call. */
  trackRefetches?: boolean;
  /** Includes the response in the success event. */
  includeResponse?: boolean;
};

/**
 * Reports when a request starts and how it ends. The returned function is stable. Only the first argument is
 * included in the events.
 */
export function useFetcherLog<Variables, Response, Others extends unknown[]>(
  fetcher: (variables: Variables, ...others: Others) => Promise<Response>,
  [start, success, failure]: readonly [start: ChatEventKey, success: ChatEventKey, failure: ChatEventKey],
  { trackRefetches = false, includeResponse = false }: Options = {},
): (variables: Variables, ...others: Others) => Promise<Response> {
  const wasCalled = useRef(false);
  return usePersistCallback(async (vars: Variables, ...others: Others) => {
    const report = (key: ChatEventKey, about: object, level: ChatEventLevel = 'INFO') =>
      eventReporter.report({ type: CHAT_EVENTS[key], level, details: about } as ChatEvent);
    const details = { vars, ...(trackRefetches && { isRefetching: wasCalled.current }) };
    wasCalled.current = true;
    report(start, details);
    try {
      const response = await fetcher(vars, ...others);
      report(success, includeResponse ? { ...details, response } : details);
      return response;
    } catch (error) {
      report(failure, { ...details, error }, 'ERROR');
      throw error;
    }
  });
}
