import { hashKey, type QueryClient, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { produce } from 'immer';
import type { Given, QueryFunction, QueryHook } from '../gql/operationHooks';
import type { HeaderRecord } from '../network/headerRecord';
import { wait } from '../waiting';
import type { Handler, Publish, PublishOptions } from './eventTable';
import { processed, type Processing } from './processing';
import type { EventHandler, QueryRegister, Registration } from './registerQuery';

/**
 * Milliseconds. Queries may start to load in the render that mounts the provider, which connects them only after that.
 */
const registrationGrace = 50;

/** Edits a draft of the cached data. If nothing is cached it gets undefined, and what it returns is stored. */
type Recipe<Data> = (draft: Data | undefined) => Data | void;

/** What a query's handlers can do with its cached data. */
export type EventHandlerHelpers<Data, Variables, Topics> = {
  /**
   * A recipe that comes while an answer is on its way edits that answer too, since the server may have sent it before.
   * So it must do no harm when it is applied twice.
   */
  update: (variables: Given<Variables>, recipe: Recipe<Data>) => void;
  fetch: (variables: Given<Variables>) => Promise<Data>;
  /** Fetches every cached query again whose variables include these. */
  refetch: (variables?: Partial<Variables>) => Promise<void>;
  /** Marks the same queries as old, and fetches those on the screen at once. */
  invalidate: (variables?: Partial<Variables>) => Promise<void>;
  subscribe: <Topic extends keyof Topics & string>(topic: Topic, handler: Handler<Topics[Topic]>) => void;
  queryClient: QueryClient;
};

export type ModifyQueryOptions<Data, Variables, Topics> = Processing<Data, Variables, Topics> & {
  eventHandler?: (helpers: EventHandlerHelpers<Data, Variables, Topics>) => void;
};

export interface ModifiedQueryHook<Data, Variables, Topics>
  extends QueryHook<Data, Variables>, Registration<Topics> {
  /** Names the query on the bus and for the socket's hooks. */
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
  /** Joins a query to the bus: its handlers keep its cached data in step with what happens elsewhere. */
  function modifyQuery<Data, Variables>(
    useGenerated: QueryHook<Data, Variables>,
    options: ModifyQueryOptions<Data, Variables, Topics> = {},
  ): ModifiedQueryHook<Data, Variables, Topics> {
    const { document, getKey } = useGenerated;
    const queryKey = `query:${document.split('\n', 1)[0]}`;

    /** Each fetch that is under way, with the recipes that came since it began. */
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
      // A query does not hear what it has published itself.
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
