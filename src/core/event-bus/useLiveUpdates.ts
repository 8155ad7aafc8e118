import { hashKey, type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { type LogData, logger } from '@core/logger';
import type { Given } from '../gql/operationHooks';
import type { SubscriptionFactory } from '../socket/observable';
import { useSubscription } from '../socket/useSubscription';
import type { Publish } from './eventTable';
import type { ModifiedQueryHook } from './modifyQuery';

type Options<Message, QueryVariables, Topics, Topic extends keyof Topics> = {
  /** The query that the updates are for. */
  query: Pick<ModifiedQueryHook<unknown, QueryVariables, Topics>, 'queryKey' | 'getKey'>;
  variables: Given<QueryVariables>;
  enabled: boolean;
  topic: Topic;
  /** A message with nothing to publish gives no payload. */
  toPayload: (message: Message) => Topics[Topic] | null | undefined;
  /** The subscription begins with the present state, so that nothing can be missed before it. */
  beginsWithState?: boolean;
  /** Belongs to each log entry: whom and what the updates are about. */
  about: LogData;
};

const waiting = new Set<string>();

/** A connection brings everything that keeps a query up to date back at once. Together they need one request. */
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
   * Publishes what a subscription tells, for a query that keeps its cached answer up to date from the bus. Whenever
   * messages may have been missed, the query is fetched again.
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
    }: Options<Message, QueryVariables, Topics, Topic>,
  ): void {
    const name = subscribe.key.split('__', 1)[0]!;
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
        // What came between the answer and this moment is in neither. An answer on its way is new enough.
        const isMissing = cache.getQueryData(queryKey) !== undefined && !cache.isFetching({ queryKey });
        if (isMissing && !beginsWithState) fetchAgainOnce(cache, queryKey);
      },
      onError(error) {
        logger.error({ error, ...about, msgData: { variables }, event: { action: name } }, `${name} onError`);
      },
    });
  };
