import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { withStand } from '../../../tests/withStand';
import type { ClientOrdersQuery, OrderFragmentFragment } from './api/ClientOrders.generated';
import type { ClientReviewsQuery } from './api/ClientReviews.generated';
import { selectClientOrders } from './clientOrders';
import { selectReviewsOnClient, useClientOrders, useInfiniteClientReviewsQuery } from '.';

it('lists the orders of the customer', async () => {
  const { result } = renderHook(() => useClientOrders(), withStand());
  await waitFor(() => expect(result.current.data?.length).toBeGreaterThan(0));
  expect(result.current.data?.[0]).toMatchObject({ id: expect.any(String), orderTitle: expect.any(String) });
});

type Edges = NonNullable<
  NonNullable<NonNullable<NonNullable<ClientOrdersQuery['me']>['client']>['orders']>['edges']
>;
const select = (edges: Edges | null) =>
  selectClientOrders({ me: { __typename: 'ClientUser', client: { orders: { edges } } } });
const anEdge = (node: Partial<OrderFragmentFragment> | null): Edges[number] => ({
  __typename: 'OrderEdge',
  node: node && ({ _id: '7', ...node } as OrderFragmentFragment),
});
const aProfile = { _id: '1', name: 'Олег', fullName: 'Олег К.', avatar: null, onlineStatus: null };

it('skips missing orders', () => {
  expect(select([null, anEdge(null), anEdge({})]).map(({ id }) => id)).toEqual(['7']);
  expect([select(null), selectClientOrders({ me: { __typename: 'AnonymousUser' } })]).toEqual([[], []]);
});

it.each<[Partial<OrderFragmentFragment>, object]>([
  [
    {},
    { date: '', status: '', isBoostedRecently: false, responses: [], receivdPretty: { relativeDate: null } },
  ],
  [
    { viewsInBackoffice: 0, isPublishedToBo: false },
    { viewsInBackoffice: undefined, isPublishedToBo: undefined },
  ],
  [{ appointedPrep: { profile: null } }, { appointedPrep: undefined }],
  [
    { appointedPrep: { profile: { ...aProfile, onlineStatus: { status: 'OFFLINE' } } } },
    { appointedPrep: { avatar: null, isOnline: false } },
  ],
  [
    { appointedPrep: { profile: { ...aProfile, avatar: '//a/1.jpg', onlineStatus: { status: 'ONLINE' } } } },
    { appointedPrep: { avatar: 'http://a/1.jpg', isOnline: true } },
  ],
])('reads an order with %j', (node, expected) => {
  expect(select([anEdge(node)])[0]).toMatchObject(expected);
});

it('loads the reviews about the customer page by page', async () => {
  const limit = 5;
  const { result } = renderHook(
    () =>
      useInfiniteClientReviewsQuery(
        { input: { limit } },
        {
          select: selectReviewsOnClient,
          getNextPageParam: ({ me }) => ({
            input: { limit, cursorForward: me?.client?.reviewsOnClient?.reviews?.cursorForward },
          }),
        },
      ),
    withStand(),
  );
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(1));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  const [first, second] = result.current.data!.pages;
  expect(first).toMatchObject({ hasNext: true, countAll: 12, cursorForward: '5' });
  expect(second?.reviewsOnClient.map(({ orderId }) => orderId)).toEqual(['795', '794', '793', '792', '791']);
});

it('reads reviews of which parts are missing', () => {
  const page = (reviewsOnClient: unknown) =>
    ({
      me: { __typename: 'ClientUser', client: { __typename: 'Client', id: '42', reviewsOnClient } },
    }) as ClientReviewsQuery;
  const pageParams = [1, 2, 3];
  const pages = [
    page(null),
    page({ count: 2, reviews: { reviewsOnClient: null } }),
    page({ count: 2, reviews: { hasNext: null, reviewsOnClient: [null, { orderId: '7', author: null }] } }),
  ];
  const empty = { cursorForward: null, hasNext: false, countAll: 0, reviewsOnClient: [] };
  const review = expect.objectContaining({ orderId: '7', author: { scores: {} }, client: {} });
  expect(selectReviewsOnClient({ pages, pageParams })).toEqual({
    pages: [empty, empty, { ...empty, countAll: 2, reviewsOnClient: [review] }],
    pageParams,
  });
});
