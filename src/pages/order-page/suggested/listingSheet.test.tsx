import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createStore, Provider } from 'jotai';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import { openScreen } from '../../../../tests/openScreen';
import { OrderScreenContextWrapper } from '../stage/OrderScreenContextWrapper';
import { useContextAtomValue, useContextMapAtomValueNullable, useOrderDataContext } from '../store/context';
import { OrderDataContextWrapper } from '../store/OrderDataContextWrapper';
import { OrderListingCard } from './OrderListingCard';
import { OrderPrigsBottomSheet } from './OrderPrigsBottomSheet';
import { useNextListingPage } from './useNextListingPage';

beforeEach(() => {
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  window.dispatchEvent(new Event('resize'));
});

const { ORDER, PROFILE } = SCREENS;
const routeName = ORDER.DETAIL_NO_SHARED_ELEMENT;
const routeParams = { orderId: '812' };

function Order({ children }: { children: ReactNode }) {
  const [store] = useState(createStore);
  return (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={routeName} routeKey="key" routeParams={routeParams}>
        <OrderScreenContextWrapper routeName={routeName} routeParams={{}} isSharedAnimationComplete>
          {children}
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  );
}

/** Dmitry's position in the listing. */
const second = 1;

function Blocked() {
  const id = useContextAtomValue(({ lists }) => lists.listing)[second];
  const isBanned = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, id)?.isBanned;
  return <Text>{isBanned ? `${id} is blocked` : `${id} is free`}</Text>;
}

it.each([
  ['a specialist', false, PROFILE.MAIN, { listingAnalyticsInfo: { prepPosition: 2 } }],
  ['the warning of one who is blocked', true, ORDER.BAN_PROFILE, { onlineStatusText: 'Онлайн' }],
])('a card opens %s', async (_what, isBanned, name, params) => {
  const Sheet = () => (
    <Order>
      <Blocked />
      <OrderPrigsBottomSheet onClose={() => {}} />
    </Order>
  );
  const { world, navigation } = openScreen(Sheet, {
    others: (Stack) => <Stack.Screen name={name} getComponent={() => () => null} />,
  });
  const card = (await screen.findByText('Дмитрий С.')).closest('[role="link"]')!;
  const id = screen.getByText(/is free/).textContent.split(' ')[0]!;
  if (isBanned) {
    changeSpecialist(world, { id, isBanned });
    await screen.findByText(`${id} is blocked`);
  }
  fireEvent.click(card);
  await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name, params }));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ orderId: '812', fromSection: 'listing_main' });
});

it('shows a specialist who has told neither prices nor places', async () => {
  function Card() {
    const { prices, geoGroup } = useOrderDataContext(({ profiles }) => profiles);
    const [id] = useContextAtomValue(({ lists }) => lists.listing);
    if (!id) return null;
    for (const map of [prices, geoGroup]) map.delete(id);
    return <OrderListingCard profileId={id} />;
  }
  openScreen(() => (
    <Order>
      <Card />
    </Order>
  ));
  await screen.findByText('Сергей Павлович');
  expect(document.body.textContent).not.toMatch(/₽|Выезжает/);
});

it.each([
  ['when the end is reached again', true],
  ['by itself', false],
])('asks for one page at a time, and again for one that has failed, %s', async (_when, isReachedAgain) => {
  function Listing() {
    const ids = useContextAtomValue(({ lists }) => lists.listing);
    const isFetching = useContextAtomValue(({ listingTotal }) => listingTotal.isFetching);
    return (
      <Text role="button" onPress={useNextListingPage()}>
        {`${new Set(ids).size} ${isFetching ? 'and more' : 'so far'}`}
      </Text>
    );
  }
  const { stand } = openScreen(() => (
    <Order>
      <Listing />
    </Order>
  ));
  const next = await screen.findByText('20 so far');
  stand.fault({ operation: 'ListingProfiles', kind: 'status', status: 503 });
  act(() => {
    fireEvent.click(next);
    fireEvent.click(next);
  });
  await screen.findByText('20 so far');
  if (isReachedAgain) fireEvent.click(next);
  await screen.findByText('34 so far', {}, { timeout: isReachedAgain ? 2000 : 5000 });
});
