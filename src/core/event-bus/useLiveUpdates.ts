import { hashKey, type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { type LogData, logger } from '@core/logger';
import type { Given } from '../gql/operationHooks';
import type { SubscriptionFactory } from '../socket/observable';
import { useSubscription } from '../socket/useSubscription';
import type { Publish } from './eventTable';
import type { ModifiedQueryHook } from './modifyQuery';

type Options<Message, QueryVariables, Topics, Topic extends keyof Topics> = {
  /** The query to keep up to date. */
  query: Pick<ModifiedQueryHook<unknown, QueryVariables, Topics>, 'queryKey' | 'getKey'>;
  variables: Given<QueryVariables>;
  enabled: boolean;
  topic: Topic;
  /** Returns nothing if the message has nothing to publish. */
  toPayload: (message: Message) => Topics[Topic] | null | undefined;
  /** The subscription starts by sending the current state, so nothing before it can be missed. */
  beginsWithState?: boolean;
  /** Added to each log entry: who and what the updates are about. */
  about: LogData;
  /** What the log messages begin with. By default, the name of the function that subscribes. */
  logName?: string;
};

const waiting = new Set<string>();

/**
 * After reconnecting, everything that keeps a query up to date asks for a refetch at once. They share one request.
 */
export function fetchAgainOnce(cache: QueryClient, queryKey: QueryKey): void {
  const hash = hashKey(queryKey);
  if (waiting.has(hash)) return;
  waiting.add(hash);
  setTimeout(() => {
    waiting.delete(hash);
    void cache.invalidateQueries({ queryKey });
  });
}

export const buildUseLiveUpdates = <Topics>(useEventPublish: () => Publish<Topics>) =>
  /**
   * Publishes a subscription's messages, for a query that updates its cached data from the bus. Refetches the query
   * whenever messages may have been missed.
   */
  function useLiveUpdates<
    Message,
    Variables extends object,
    QueryVariables,
    Topic extends keyof Topics & string,
  >(
    subscribe: SubscriptionFactory<Message, Variables>,
    subscriptionVariables: Variables,
    {
      query,
      variables,
      enabled,
      topic,
      toPayload,
      beginsWithState,
      about,
      logName,
    }: Options<Message, QueryVariables, Topics, Topic>,
  ): void {
    const action = subscribe.key.split('__', 1)[0]!;
    const name = logName ?? action;
    const publish = useEventPublish();
    const cache = useQueryClient();

    useSubscription(subscribe, subscriptionVariables, {
      enabled,
      mainQueryKey: query.queryKey,
      onNext({ data }) {
        logger.debug({ ...about, msgData: { data, variables } }, `${name} onNext`);
        const payload = toPayload(data);
        if (payload) void publish(topic, payload);
      },
      onReconnect() {
        logger.info({ ...about, msgData: { variables } }, `${name} onReconnect`);
        fetchAgainOnce(cache, query.getKey(variables));
      },
      onBegin() {
        const queryKey = query.getKey(variables);
        // Changes between the query's response and this moment are in neither the response nor the messages. A
        // response still on its way is new enough.
        const isMissing = cache.getQueryData(queryKey) !== undefined && !cache.isFetching({ queryKey });
        if (isMissing && !beginsWithState) fetchAgainOnce(cache, queryKey);
      },
      onError(error) {
        logger.error({ error, ...about, msgData: { variables }, event: { action } }, `${name} onError`);
      },
    });
  };
