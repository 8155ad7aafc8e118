import { hashKey, type QueryClient, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { produce } from 'immer';
import type { Given, QueryFunction, QueryHook } from '../gql/operationHooks';
import type { HeaderRecord } from '../network/headerRecord';
import { wait } from '../waiting';
import type { Handler, Publish, PublishOptions } from './eventTable';
import { processed, type Processing } from './processing';
import type { EventHandler, QueryRegister, Registration } from './registerQuery';

/**
 * In milliseconds. Queries may start loading in the same render that mounts the provider, which connects them only
 * afterwards.
 */
const registrationGrace = 50;

/**
 * Edits a draft of the cached data. If nothing is cached, it receives undefined, and its return value is stored.
 */
type Recipe<Data> = (draft: Data | undefined) => Data | void;

/** What a query's handlers can do with the cached data. */
export type EventHandlerHelpers<Data, Variables, Topics> = {
  /**
   * If a response is on its way, the recipe is applied to that too, since the server may have sent it before the
   * change. It must therefore be safe to apply twice.
   */
  update: (variables: Given<Variables>, recipe: Recipe<Data>) => void;
  fetch: (variables: Given<Variables>) => Promise<Data>;
  /** Refetches every cached query whose variables include these. */
  refetch: (variables?: Partial<Variables>) => Promise<void>;
  /** Marks the same queries as stale, and immediately refetches those on screen. */
  invalidate: (variables?: Partial<Variables>) => Promise<void>;
  subscribe: <Topic extends keyof Topics & string>(topic: Topic, handler: Handler<Topics[Topic]>) => void;
  queryClient: QueryClient;
};

export type ModifyQueryOptions<Data, Variables, Topics> = Processing<Data, Variables, Topics> & {
  eventHandler?: (helpers: EventHandlerHelpers<Data, Variables, Topics>) => void;
};

export interface ModifiedQueryHook<Data, Variables, Topics>
  extends QueryHook<Data, Variables>, Registration<Topics> {
  /** Identifies the query on the bus and in the socket hooks. */
  queryKey: string;
  fetcher(
    variables: Given<Variables>,
    headers?: HeaderRecord,
    publish?: Publish<Topics>,
  ): QueryFunction<Data>;
  registerAgain(): void;
}

export const buildModifyQuery = <Topics>(
  { registerQuery }: QueryRegister<Topics>,
  useEventPublish: (options?: PublishOptions) => Publish<Topics>,
) =>
  /** Connects a query to the bus. Its handlers update the cached data when something changes elsewhere. */
  function modifyQuery<Data, Variables>(
    useGenerated: QueryHook<Data, Variables>,
    options: ModifyQueryOptions<Data, Variables, Topics> = {},
  ): ModifiedQueryHook<Data, Variables, Topics> {
    const { document, getKey } = useGenerated;
    const queryKey = `query:${document.split('\n', 1)[0]}`;

    /** Each running fetch, with the recipes that arrived since it started. */
    const fetches = new Set<{ queryHash: string; recipes: Recipe<Data>[] }>();

    async function withMissedRecipes(variables: Given<Variables>, load: () => Promise<Data>): Promise<Data> {
      const underWay = { queryHash: hashKey(getKey(variables)), recipes: [] as Recipe<Data>[] };
      fetches.add(underWay);
      try {
        const answer = await load();
        return underWay.recipes.reduce<Data>((data, recipe) => produce(data, recipe), answer);
      } finally {
        fetches.delete(underWay);
      }
    }

    async function waitForRegister() {
      if (modified.registered) return;
      await wait(registrationGrace);
      if (!modified.registered) throw new Error(`query with key ${queryKey} is not registered`);
    }

    const fetcher: ModifiedQueryHook<Data, Variables, Topics>['fetcher'] =
      (variables, headers, publish) => (context) => {
        const load = async () => {
          await waitForRegister();
          return useGenerated.fetcher(variables, headers)(context);
        };
        return withMissedRecipes(variables, () => processed(load, options, { variables, publish }));
      };

    const eventHandler: EventHandler<Topics> = (subscribe, queryClient, publish) =>
      options.eventHandler?.({
        update(variables, recipe) {
          const key = getKey(variables);
          queryClient.setQueryData<Data>(key, (cached) => produce(cached, recipe));
          for (const { queryHash, recipes } of fetches) if (queryHash === hashKey(key)) recipes.push(recipe);
        },
        fetch: (variables) =>
          queryClient.fetchQuery({
            queryKey: getKey(variables),
            queryFn: fetcher(variables, undefined, publish),
          }),
        refetch: (variables) =>
          queryClient.refetchQueries({ queryKey: getKey(variables as Given<Variables>) }),
        invalidate: (variables) =>
          queryClient.invalidateQueries({ queryKey: getKey(variables as Given<Variables>) }),
        subscribe: (topic, handler) => subscribe(topic, queryKey, handler),
        queryClient,
      });

    function useModified<Selected>(
      variables: Given<Variables>,
      queryOptions?: Omit<UseQueryOptions<Data, unknown, Selected>, 'queryKey' | 'queryFn'>,
    ) {
      // A query doesn't receive the events it publishes itself.
      const publish = useEventPublish({ except: [queryKey] });
      return useQuery({
        ...queryOptions,
        queryKey: getKey(variables),
        queryFn: fetcher(variables, undefined, publish),
      });
    }

    const modified = Object.assign(useModified, {
      document,
      getKey,
      queryKey,
      fetcher,
      ...(options.eventHandler && { eventHandler }),
      registered: false,
      registerAgain() {
        modified.registered = false;
        registerQuery(modified);
      },
    }) as ModifiedQueryHook<Data, Variables, Topics>;
    registerQuery(modified);
    return modified;
  };
