// The only cached list of the main screen's blocks. Only the handlers here change it, so publish each change.
import { isCancelledError, keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import type { QueryOptions } from '@core/gql/operationHooks';
import { GqlError } from '@core/network';
import { selectIsLoggedIn, useClient } from '@entities/client';
import { useUserGeo } from '@entities/geo';
import {
  type MainBlocksQuery,
  type MainBlocksQueryVariables,
  type MainVoverOOrdersQuery,
  useMainBlocksQuery,
  useMainVoverOOrdersQuery,
} from './api/MainBlocks.generated';
import { DEFAULT_CITY, rememberCity } from './lastCity';

type OrdersBlock = Extract<
  NonNullable<NonNullable<MainVoverOOrdersQuery['mainVoverO']>['blocks']>[number],
  { __typename: 'MainVoverOOrdersBlock' }
>;

declare module '@core/event-bus/topics' {
  interface Topics {
    'orders:archive': MainBlocksQueryVariables & { orderIds: string[] };
    'main:orders:fetchFromMaster': MainBlocksQueryVariables;
    'main:orders:update': MainBlocksQueryVariables & { ordersBlock: OrdersBlock };
    'main:refetch': undefined;
  }
}

const { modifyQuery } = buildLocalEventContextHelpers();

const findOrdersBlock = (answer: MainBlocksQuery | undefined) =>
  answer?.mainVoverO?.blocks?.find(({ kind }) => kind === 'ORDERS');

export const useMainBlocksQueryModified = modifyQuery(useMainBlocksQuery, {
  eventHandler({ subscribe, update, refetch }) {
    subscribe('main:refetch', refetch);
    subscribe('orders:archive', ({ geoCityId, orderIds }) =>
      update({ geoCityId }, (answer) => {
        const orders = findOrdersBlock(answer)?.orders;
        if (orders?.edges)
          orders.edges = orders.edges.filter((edge) => !orderIds.includes(edge?.node?.order?._id ?? ''));
      }),
    );
    subscribe('main:orders:update', ({ geoCityId, ordersBlock }) =>
      update({ geoCityId }, (answer) => {
        const blocks = answer?.mainVoverO?.blocks;
        const place = blocks?.findIndex(({ kind }) => kind === 'ORDERS') ?? -1;
        if (place >= 0) blocks![place] = ordersBlock;
      }),
    );
  },
  processResult: ({ variables: { geoCityId } }) => void rememberCity(geoCityId),
});

export const getMainBlocksKey = useMainBlocksQueryModified.getKey;

/**
 * Restores an order that has left the archive. No screen uses this query, so it joins the bus together with the one
 * above.
 */
modifyQuery(useMainVoverOOrdersQuery, {
  eventHandler({ subscribe, fetch, invalidate, queryClient }) {
    const { getKey } = useMainVoverOOrdersQuery;
    async function load(variables: MainBlocksQueryVariables) {
      // A response from before an order came or went would not show that.
      await queryClient.cancelQueries({ queryKey: getKey(variables) });
      await invalidate(variables);
      try {
        await fetch(variables);
      } catch (error) {
        if (isCancelledError(error)) return; // a newer request is running
        await queryClient.invalidateQueries({ queryKey: getMainBlocksKey(variables) });
      }
    }
    subscribe('main:orders:fetchFromMaster', load);
    subscribe('orders:archive', async ({ geoCityId }) => {
      if (queryClient.isFetching({ queryKey: getKey({ geoCityId }) })) await load({ geoCityId });
    });
  },
  processResult({ data, publish, variables }) {
    const ordersBlock = data.mainVoverO?.blocks?.find(
      (block): block is OrdersBlock => block.__typename === 'MainVoverOOrdersBlock',
    );
    if (!ordersBlock) throw new GqlError(['No ordersBlock']);
    void publish?.('main:orders:update', { ...variables, ordersBlock });
  },
});

/** The server selects the blocks for a city. */
export function useMainScreenVariables(): MainBlocksQueryVariables {
  const cityId = useUserGeo((geo) => geo.cityId);
  return useMemo(() => ({ geoCityId: cityId || DEFAULT_CITY }), [cityId]);
}

/** The previous city's blocks stay on screen while another city's are loading. */
export const useMainScreenQuery = <Selected = MainBlocksQuery>(
  options?: QueryOptions<MainBlocksQuery, Selected>,
) =>
  useMainBlocksQueryModified<Selected>(useMainScreenVariables(), {
    ...options,
    placeholderData: keepPreviousData,
  });

export function useInvalidateMainScreenQuery(): () => Promise<void> {
  const cache = useQueryClient();
  const variables = useMainScreenVariables();
  return useCallback(
    () => cache.invalidateQueries({ queryKey: getMainBlocksKey(variables) }),
    [cache, variables],
  );
}

/** The main screen has no more than this. */
const MOST_ORDERS = 10;

/**
 * Loads the blocks again to find out whether the main screen has an order. Resolves to undefined if that isn't certain:
 * the blocks may fail to load, newer orders may have taken its place, or the customer may have been signed out.
 */
export function useLookForOrder(): (orderId: string) => Promise<boolean | undefined> {
  const cache = useQueryClient();
  const queryKey = getMainBlocksKey(useMainScreenVariables());
  return async (orderId) => {
    await cache.invalidateQueries({ queryKey });
    const blocks = cache.getQueryState<MainBlocksQuery>(queryKey);
    const isLoggedIn = selectIsLoggedIn(cache.getQueryData(useClient.getKey()));
    if (!blocks || blocks.isInvalidated || !isLoggedIn) return undefined;
    const edges = findOrdersBlock(blocks.data)?.orders?.edges ?? [];
    const isThere = edges.some((edge) => edge?.node?.order?._id === orderId);
    return isThere || edges.length < MOST_ORDERS ? isThere : undefined;
  };
}

/** Resolves when the blocks have loaded or failed. */
export function useRefetchMainScreenQuery(): () => Promise<void> {
  const cache = useQueryClient();
  const variables = useMainScreenVariables();
  return useCallback(
    () => cache.refetchQueries({ queryKey: getMainBlocksKey(variables) }),
    [cache, variables],
  );
}
