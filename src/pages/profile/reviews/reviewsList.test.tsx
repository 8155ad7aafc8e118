import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { HeadersProvider } from '@core/headers';
import { wait } from '@core/waiting';
import { useClient } from '@entities/client';
import { GeoProvider } from '@entities/geo';
import { DEFAULT_SORTING, type ReviewNode, SORTING_NEW } from '@entities/review';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import { withStand } from '../../../../tests/withStand';
import { ReviewsList } from './ReviewsList';
import { ReviewWithActions } from './ReviewWithActions';
import { useReviewActions } from './useReviewActions';
import { useSearchedAndAnotherReviewsList } from './useSearchedAndAnotherReviewsList';

const profileId = '1001';
const tap = '22100';

type Options = Parameters<typeof useSearchedAndAnotherReviewsList>[0];

function renderLists(initialProps: Partial<Options>) {
  const { stand, wrapper: WithStand } = withStand();
  const onLoadMoreReviews = vi.fn();
  const onUpdatedData = vi.fn();
  const list = renderHook(
    (given: Partial<Options>) =>
      useSearchedAndAnotherReviewsList({
        profileId,
        sorting: DEFAULT_SORTING,
        selectedServices: [],
        allServices: [],
        servicesIds: [],
        onLoadMoreReviews,
        onUpdatedData,
        ...given,
      }),
    {
      initialProps,
      wrapper: ({ children }) => (
        <HeadersProvider>
          <WithStand>
            <GeoProvider>{children}</GeoProvider>
          </WithStand>
        </HeadersProvider>
      ),
    },
  );
  const counts = () => [
    list.result.current.searchedReviews.length,
    list.result.current.anotherReviews.length,
  ];
  return { ...list, stand, counts, onLoadMoreReviews, onUpdatedData };
}

it('shows the reviews of other services once all of the searched ones are there', async () => {
  const { result, rerender, counts, stand, onLoadMoreReviews, onUpdatedData } = renderLists({
    servicesIds: [tap],
  });
  const more = () => act(() => result.current.fetchMoreReviews());
  await waitFor(() => expect(counts()).toEqual([20, 0]));
  more();
  await waitFor(() => expect(counts()).toEqual([40, 20]));
  more();
  await waitFor(() => expect(counts()).toEqual([40, 40]));
  expect(onLoadMoreReviews.mock.calls).toEqual([[{ sorting: 'service', services: [tap], pageNumber: 2 }]]);
  expect(onUpdatedData.mock.calls.at(-1)).toEqual([
    { sorting: 'service', services: [tap], count: 128, filteredCount: 40 },
  ]);

  stand.fault({ operation: 'GetProfileReviews', kind: 'slow', ms: 50, times: 1 });
  rerender({ servicesIds: [tap], sorting: SORTING_NEW });
  expect(counts()).toEqual([40, 40]);
  await waitFor(() => expect(counts()).toEqual([20, 0]));
});

it('leaves the reviews as they are when others could not be loaded', async () => {
  const { result, rerender, counts, stand } = renderLists({});
  await waitFor(() => expect(counts()).toEqual([20, 0]));
  const failAt = async (begin: () => void) => {
    const { length } = stand.received.requests;
    stand.fault({ operation: 'GetProfileReviews', kind: 'status', status: 503 });
    await act(async () => begin());
    await waitFor(() => expect(stand.received.requests.length).toBeGreaterThan(length));
    await act(() => wait(50));
    expect(counts()).toEqual([20, 0]);
  };
  await failAt(() => result.current.fetchMoreReviews());
  await failAt(() => rerender({ sorting: SORTING_NEW }));
});

const byDate = { prep_reviews_sorting: 'new' };
const ofAll = {
  prep_reviews_pservice_ids: [0],
  prep_reviews_count: 128,
  prep_reviews_filtered_count: 128,
};

it('filters the reviews by what was saved', async () => {
  const events = vi.spyOn(analytics, 'registerEvent');
  const tracked = (name: string) => events.mock.calls.flatMap(([each, data]) => (each === name ? data : []));
  openScreen(ReviewsList, {
    name: SCREENS.PROFILE.REVIEWS_LIST,
    params: { profileId, orderId: '812', fromSection: 'link' },
  });
  const press = async (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
    fireEvent.click(await screen.findByRole(role, { name }));
  await press('button', /^Все услуги ?128 отзывов$/);
  await press('checkbox', /^Замена смесителя.*Ваша услуга$/);
  await press('checkbox', /^Замена смесителя/);
  expect(screen.getByRole('button', { name: 'Сохранить' }).getAttribute('aria-disabled')).toBe('true');
  await press('checkbox', /^Устранение протечки/);
  await press('radio', 'Отрицательные');
  await press('button', 'Сохранить');
  await screen.findByRole('button', { name: /^Устранение протечки ?27 отзывов$/ });
  screen.getByRole('button', { name: 'Сначала отрицательные' });
  expect(screen.queryByRole('checkbox')).toBeNull();

  await waitFor(() =>
    expect(tracked('prep_reviews_all_shown')).toEqual([
      { from_section: 'link', ...byDate, ...ofAll },
      {
        from_section: 'link',
        prep_reviews_sorting: 'worst',
        prep_reviews_pservice_ids: ['22101'],
        prep_reviews_count: 128,
        prep_reviews_filtered_count: 27,
      },
    ]),
  );
  expect(tracked('prep_reviews_filters_shown')).toEqual([{ from_section: 'pservices', ...byDate, ...ofAll }]);
  const ofServices = { filter_type: 'pservices' };
  expect(tracked('prep_reviews_filter_edited')).toEqual([
    { ...ofServices, pservice_id: '22100', checkbox_chosen: true },
    { ...ofServices, pservice_id: '22100', checkbox_chosen: false },
    { ...ofServices, pservice_id: '22101', checkbox_chosen: true },
    { filter_type: 'sorting', prep_reviews_sorting: 'worst' },
  ]);
});

it.each([
  ['no complaint about their own review', '42', 0],
  ['a complaint about any other', '7', 1],
])('offers a customer %s', async (_what, authorId, menus) => {
  const review = { __typename: 'OrderMark', authorInfo: { id: authorId } } as ReviewNode;
  const { queryClient } = openScreen(() => (
    <ReviewWithActions
      review={review}
      actions={useReviewActions({ profileId, orderId: '', analyticsFetchers: [] })}
    />
  ));
  await waitFor(() => expect(queryClient.getQueryData(useClient.getKey())).toBeDefined());
  await waitFor(() => expect(screen.queryAllByRole('button', { name: 'Меню' })).toHaveLength(menus));
});
