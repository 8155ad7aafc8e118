import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { withStand } from '../../../tests/withStand';
import {
  profileAnalyticsFetcher,
  selectListingProfilesBeforeOrder,
  useFullProfile,
  useInfiniteListingProfilesBeforeOrderQuery,
  useProfileBlocksInfo,
  useProfilesAvatar,
  useProfilesServices,
} from '.';

it('keeps the cards of a listing when a further page arrives', async () => {
  const { result } = renderHook(
    () =>
      useInfiniteListingProfilesBeforeOrderQuery(
        { geoCityId: 'msk', pserviceId: 22100 },
        {
          select: selectListingProfilesBeforeOrder,
          getNextPageParam: (_last, pages) => ({ page: pages.length + 1 }),
        },
      ),
    withStand(),
  );
  const cards = () => result.current.data?.pages.flatMap(({ items }) => items) ?? [];
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  const first = cards();
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(cards().length).toBeGreaterThan(first.length));
  expect(cards().map(({ itemIndex }) => itemIndex)).toEqual([...cards().keys()]);
  expect(new Set(cards().map(({ profileId }) => profileId)).size).toBe(cards().length);
  first.forEach((card, index) => expect(cards()[index]).toBe(card));
});

it('shares one answer between the screens and the events of a profile', async () => {
  const { stand, queryClient, wrapper } = withStand();
  const request = { profileId: '1001', orderId: '640', wizardSessionId: 'session', geoCityId: 'msk' };
  const listingAnalyticsInfo = { listingType: 'listing_main', prepPosition: 3, prepsCount: 46 } as const;
  const { result: blocks } = renderHook(() => useProfileBlocksInfo(request), { wrapper });
  const { result } = renderHook(() => useFullProfile(request), { wrapper });
  await waitFor(() => expect(result.current.data?.firstName).toBe('Сергей'));
  expect(blocks.current?.education.length).toBeGreaterThan(0);

  const fields = await profileAnalyticsFetcher({ ...request, listingAnalyticsInfo })({ queryClient });
  expect(fields).toEqual({
    prep_id: '1001',
    prep_has_photo: true,
    prep_online_status: result.current.data?.onlineStatus,
    prep_badges: expect.arrayContaining(['verified', 'highly_praised']),
    prep_reviews_count: result.current.data?.reviewsCount,
    listing_type: 'listing_main',
    listing_prep_position: 3,
    listing_preps_count: 46,
  });
  expect(stand.received.requests.map(({ variables }) => variables)).toEqual([
    {
      profileId: '1001',
      seamlessOrderId: 640,
      pageType: 'order.seamless',
      geoCityId: 'msk',
      wizardSessionId: 'session',
      filters: { sort: 'SEAMLESS' },
    },
  ]);

  // The other way round, and without an order, session or city.
  await profileAnalyticsFetcher({ profileId: '1002', orderId: '' })({ queryClient });
  const other = renderHook(() => useFullProfile({ profileId: '1002' }), { wrapper });
  expect(other.result.current.data?.firstName).toBe('Марина');
  expect(stand.received.requests.slice(1).map(({ variables }) => variables)).toEqual([
    { profileId: '1002', pageType: 'profile.index', geoCityId: '', filters: { sort: 'SEAMLESS' } },
  ]);
});

it('fails where there is no such specialist, and tells whoever wants to know', async () => {
  const { queryClient, wrapper } = withStand();
  const onRejectError = vi.fn<(error: unknown) => void>();
  const { result } = renderHook(
    () => ({
      told: useFullProfile({ profileId: '1', canRejectError: true, onRejectError }),
      untold: useFullProfile({ profileId: '2', onRejectError }),
      blocks: useProfileBlocksInfo({ profileId: '1' }),
    }),
    { wrapper },
  );
  const failed = { told: { isError: true }, untold: { isError: true }, blocks: null };
  await waitFor(() => expect(result.current).toMatchObject(failed));
  expect(onRejectError).toHaveBeenCalledExactlyOnceWith(new Error('No profile'));

  // An event must not make it look like a success either.
  expect(await act(() => profileAnalyticsFetcher({ profileId: '2' })({ queryClient }))).toEqual({});
  expect(result.current).toMatchObject(failed);
});

it('sends an event without the fields of a profile that cannot be had', async () => {
  const { stand, queryClient, wrapper } = withStand();
  renderHook(() => {}, { wrapper });
  const veerAnalyticsInfo = { prepsCount: 5, pageNumber: 1, prepPosition: 2 };
  const fetcher = profileAnalyticsFetcher({ profileId: '1001', veerAnalyticsInfo });
  stand.fault({ operation: 'GetProfile', kind: 'status', status: 503 });
  expect(await fetcher({ queryClient })).toEqual({});
  expect(await fetcher({ queryClient })).toMatchObject({ prep_id: '1001', veer_prep_position: 2 });
  await expect(fetcher({})).rejects.toThrow('No fetcher context');
});

it('asks for the pictures and services of the specialists it is given', async () => {
  const { stand, wrapper } = withStand();
  const { result, rerender } = renderHook(
    ({ ids }) => ({ avatars: useProfilesAvatar(ids), services: useProfilesServices(ids[0]) }),
    { wrapper, initialProps: { ids: [] as string[] } },
  );
  expect(result.current.avatars.data).toBeUndefined();
  expect(result.current.services.data).toBeUndefined();
  rerender({ ids: ['1001', '1002'] });
  await waitFor(() => {
    expect(Object.keys(result.current.avatars.data ?? {})).toEqual(['1001', '1002']);
    expect(result.current.services.data?.[0]).toMatchObject({
      _id: expect.any(String),
      project: { _id: expect.any(String) },
    });
  });
  expect(stand.received.requests).toHaveLength(2);
});
