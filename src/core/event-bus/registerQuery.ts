import type { QueryClient } from '@tanstack/react-query';
import type { Publish, Subscribe } from './eventTable';

export type EventHandler<Topics> = (
  subscribe: Subscribe<Topics>,
  queryClient: QueryClient,
  publish: Publish<Topics>,
) => void;

export type Registration<Topics> = { eventHandler?: EventHandler<Topics>; registered: boolean };

type Connection<Topics> = {
  queryClient: QueryClient;
  subscribe: Subscribe<Topics>;
  publish: Publish<Topics>;
};

/** Queries register when their modules load, and wait here until a provider connects them. */
export function buildRegisterQuery<Topics>() {
  let connection: Connection<Topics> | undefined;
  const pending = new Set<Registration<Topics>>();
  const registeredHandlers = new Set<EventHandler<Topics>>();

  function registerQuery(registration: Registration<Topics>) {
    if (!connection) {
      pending.add(registration);
      return;
    }
    const { eventHandler } = registration;
    if (eventHandler) {
      eventHandler(connection.subscribe, connection.queryClient, connection.publish);
      registeredHandlers.add(eventHandler);
    }
    registration.registered = true;
  }

  function setDataForRegisterQueries(next: Connection<Topics> | undefined) {
    connection = next;
    if (!next) return;
    const waiting = [...pending];
    pending.clear();
    waiting.forEach(registerQuery);
  }

  /** The provider has unmounted, and its subscriptions with it. The next one gets all handlers again. */
  function reregisterQueries() {
    connection = undefined;
    for (const eventHandler of registeredHandlers) pending.add({ eventHandler, registered: false });
    registeredHandlers.clear();
  }

  return { registerQuery, setDataForRegisterQueries, reregisterQueries };
}

export type QueryRegister<Topics> = ReturnType<typeof buildRegisterQuery<Topics>>;
