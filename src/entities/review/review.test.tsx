import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { damage } from '../../../tests/damage';
import { withStand } from '../../../tests/withStand';
import { useGetProfileReviewsQuery } from './api/GetProfileReviews.generated';
import { type ReviewFragmentFragment, useReviewByHashQuery } from './api/ReviewByHash.generated';
import { selectReviewsList } from './reviewsList';
import type { CreateReviewParams } from './useCreateReview';
import { useReviewByAuthLink } from './useReviewByHash';
import { selectReviewByHash } from './writtenReview';
import { prepareReviewItemProps, useCreateReview, useReviewByHash, useReviewsList } from '.';

const profileId = '1001';
type ListOptions = Parameters<typeof useReviewsList>[0];

function renderList(initialProps?: Partial<ListOptions>) {
  const { stand, wrapper } = withStand();
  const onLoadMoreReviews = vi.fn();
  const list = renderHook((given) => useReviewsList({ profileId, onLoadMoreReviews, ...given }), {
    wrapper,
    initialProps,
  });
  const asked = () => stand.received.requests.map(({ variables }) => variables);
  return { ...list, stand, onLoadMoreReviews, asked };
}

it('adds pages of reviews below, and leaves what is above as it is', async () => {
  const { result, rerender, onLoadMoreReviews, asked } = renderList();
  await waitFor(() => expect(result.current.reviews).toHaveLength(20));
  const first = result.current;
  rerender({});
  expect(result.current).toBe(first);

  act(first.fetchMoreReviews);
  await waitFor(() => expect(result.current.reviews).toHaveLength(40));
  const second = result.current;
  expect(first.reviews!.every((review, index) => review === second.reviews![index])).toBe(true);
  expect(onLoadMoreReviews.mock.calls).toEqual([[2]]);

  rerender({ sorting: { by: 'DATE', order: 'DESC' } });
  expect(result.current.reviews).toBe(second.reviews);
  await waitFor(() => expect(result.current.reviews).toHaveLength(20));
  const asOfNobody = {
    profileId,
    reviewCount: 20,
    filterReviews: { type: 'BY_SERVICE', servicesFilter: [], excludeServicesFilter: [] },
    geoCityId: '',
  };
  const byService = {
    ...asOfNobody,
    sortReviews: { by: 'SERVICE', order: 'DESC' },
    pageType: 'order.seamless',
  };
  expect(asked()).toEqual([
    byService,
    { ...byService, reviewsCursor: expect.any(String) },
    { ...asOfNobody, sortReviews: { by: 'DATE', order: 'DESC' }, pageType: 'profile.index' },
  ]);
});

it('loads anew for a second list what the first one could not load', async () => {
  const { stand, wrapper } = withStand();
  const open = () => renderHook(() => useReviewsList({ profileId }), { wrapper });
  stand.fault({ operation: 'GetProfileReviews', kind: 'status', status: 500 });
  const first = open();
  await waitFor(() => expect(first.result.current.isLoading).toBe(false));
  expect(first.result.current.reviews).toBeUndefined();
  const second = open();
  await waitFor(() => expect(second.result.current.reviews).toHaveLength(20));
});

it('asks for no more reviews than there are, but tells that more are wanted', async () => {
  const { result, rerender, onLoadMoreReviews, asked, stand } = renderList({ enabled: false });
  expect(result.current).toMatchObject({ reviews: [], totalCount: 0, histogram: [], hasNextPage: false });
  act(result.current.fetchMoreReviews);

  Object.assign(
    stand.world.specialists.find(({ id }) => id === profileId)!,
    { reviewsCount: 5 },
  );
  rerender({});
  await waitFor(() => expect(result.current).toMatchObject({ totalCount: 5, hasNextPage: false }));
  act(result.current.fetchMoreReviews);
  expect(onLoadMoreReviews.mock.calls).toEqual([[1], [2]]);
  expect(asked()).toHaveLength(1);
});

it('reads reviews of which any part is missing', async () => {
  const { world } = withStand();
  const { id: orderId, hash } = world.orders.find((order) => order.id === '640')!;
  const list = await useGetProfileReviewsQuery.fetcher({ profileId, geoCityId: '', reviewCount: 3 })();
  for (const part of damage(list))
    expect(
      () => selectReviewsList({ pages: [list], pageParams: [] }).reviews.map(prepareReviewItemProps),
      part,
    ).not.toThrow();
  const own = await useReviewByHashQuery.fetcher({ profileId: '1002', orderId, hash })();
  expect(selectReviewByHash(own)).toMatchObject({ veltoMark: '5+', statusText: '' });
  for (const part of damage(own)) expect(() => selectReviewByHash(own), part).not.toThrow();
});

const aReview = (fields: Partial<ReviewFragmentFragment>) => ({
  reviewByHash: fields as ReviewFragmentFragment,
});
const ruble = { symbol: '₽' };

it.each<[Partial<ReviewFragmentFragment>, object]>([
  [{ status: 5 }, { status: 5, statusText: '' }],
  [{ status: -2 }, { status: -2, statusText: 'Ожидание отзыва специалиста' }],
  [{ status: 1 }, { status: 1, statusText: 'На модерации' }],
  [{ status: 0 }, { status: undefined, statusText: 'На модерации', text: '', price: null, files: [] }],
  [{ reviewPrice: { value: 1800, currency: ruble } }, { price: { value: 1800, currency: '₽' } }],
  [{ reviewPrice: { value: 0, currency: ruble } }, { price: null }],
  [{ reviewPrice: { value: 1800, currency: null } }, { price: { value: 1800, currency: '' } }],
  [
    {
      oFiles: [
        { _id: '1', urlPreview: null, urlOriginal: '//a/1' },
        { _id: '2', urlPreview: '//a/2s', urlOriginal: '//a/2' },
      ],
    },
    {
      files: [
        { _id: '1', uri: 'http://a/1', urlOriginal: 'http://a/1', width: 200, height: 200 },
        { _id: '2', uri: 'http://a/2s', urlOriginal: 'http://a/2', width: 200, height: 200 },
      ],
    },
  ],
])('reads the own review %j', (review, expected) => {
  expect(selectReviewByHash(aReview(review))).toMatchObject(expected);
});

it('sends a review, is refused too many changes, and sends them later', async () => {
  vi.spyOn(console, 'error').mockReturnValue(undefined); // the stand logs requests that it refuses
  const { stand, world, queryClient, wrapper } = withStand();
  const { hash } = world.orders.find(({ id }) => id === '798')!;
  const link = `/profile/${profileId}/reviews/add/?o=798&hsh=${hash}`;
  const { result } = renderHook(() => ({ review: useReviewByAuthLink(link), send: useCreateReview() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.review).toBeNull());

  const review: CreateReviewParams = {
    client: { name: 'Анна', phone: '79161234567' },
    profile: { _id: profileId, name: 'Сергей' },
    orderId: '798',
    fileIds: [],
    authReviewHash: hash,
    rating: '5+',
  };
  const send = (fields?: Partial<CreateReviewParams>) =>
    act(async () => {
      await result.current.send.mutateAsync({ ...review, ...fields });
      await queryClient.invalidateQueries({
        queryKey: useReviewByHash.getKey({ hash, profileId, orderId: '798' }),
      });
    });
  await send();
  expect(result.current.review).toMatchObject({ veltoMark: '5+', text: '', price: null });
  const sent = stand.received.requests.find(({ operation }) => operation === 'CreateReview');
  expect(sent?.variables).toEqual({
    grades: [10, 0, 0, 0, 0, 0, 0, 0, 0, 0],
    text: '',
    profileId,
    profileName: 'Сергей',
    orderId: '798',
    name: 'Анна',
    phone: '79161234567',
    oFileIds: [],
    hash,
    pricePublic: false,
    isShowedOrderWorksStarted: false,
  });

  await send({ text: 'Хорошо' });
  await send({ text: 'Отлично', price: 1800 });
  const price = { value: 1800, currency: '₽' };
  expect(result.current.review).toMatchObject({ text: 'Отлично', price });
  await expect(send({ rating: '3' })).rejects.toMatchObject([{ limitId: expect.any(String) }]);
  expect(result.current.review).toMatchObject({ veltoMark: '5+', text: 'Отлично', price });

  const now = Date.now();
  vi.spyOn(Date, 'now').mockImplementation(() => now + 3_600_000);
  await send({ rating: '3' });
  expect(result.current.review).toMatchObject({ veltoMark: '3' });
});
