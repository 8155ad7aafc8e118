import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { wait } from '@core/waiting';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import type { Fault } from '../../../stand/faults';
import { openScreen } from '../../../tests/openScreen';
import { untilScreenSettles } from '../../../tests/taps';
import { ListingContextProvider } from './ListingContext';
import { ListingScreen } from './ListingScreen';

beforeEach(() => {
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  window.dispatchEvent(new Event('resize'));
});

const Screen = () => (
  <ListingContextProvider>
    <ListingScreen />
  </ListingContextProvider>
);
const params = { projectId: 'krst', serviceId: 40100, serviceName: 'Математика', fromSection: 'debug' };
const { PROFILE, ROOT, SUMMARY } = SCREENS;

/** As much of a specialist's profile as the listing needs. */
function Profile() {
  const navigation = useVeltoNavigation();
  const { onCreateOrder } = useVeltoRoute<typeof PROFILE.MAIN>().params;
  return <button onClick={() => void onCreateOrder?.(navigation)}>Предложить заказ</button>;
}

function openListing(...faults: Fault[]) {
  const opened = openScreen(Screen, {
    name: ROOT.LISTING,
    params,
    faults,
    others: (Stack) => (
      <>
        <Stack.Screen name={PROFILE.MAIN} getComponent={() => Profile} />
        <Stack.Screen name={SUMMARY.UK} getComponent={() => () => null} />
      </>
    ),
  });
  const asked = (operation: string) =>
    opened.stand.received.requests.filter((request) => request.operation === operation).length;
  return { ...opened, asked };
}

const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const pressId = async (testId: string) => fireEvent.click(await screen.findByTestId(testId));

it('applies all that was pressed, however quickly, and tells the same everywhere', async () => {
  const events = vi.spyOn(analytics, 'registerEvent');
  const count = (name: string) => events.mock.calls.filter(([each]) => each === name).length;
  const { stand } = openListing();
  await pressId('listing-all-filters-button');
  await screen.findByText('Дистанционно');
  stand.fault({ operation: 'WizardRun', kind: 'slow', ms: 50, times: 3 });
  await press('Дистанционно');
  await press('У меня');
  await press(/^Лесная/);
  await pressId('listing-check-profiles-button');

  await screen.findByRole('button', { name: /^Где удобно ?2$/ });
  await waitFor(() => expect(count('page_listing_shown')).toBe(2));
  expect(count('listing_all_filters_shown')).toBe(1);
});

it('shows the applied filters, whatever was on its way before', async () => {
  openListing({ operation: 'WizardListingFilters', kind: 'late', ms: 1500 });
  await pressId('listing-all-filters-button');
  await press('Дистанционно');
  await pressId('listing-check-profiles-button');
  await screen.findByRole('button', { name: /^Где удобно ?1$/ });
  await act(() => wait(1500));
  screen.getByRole('button', { name: /^Где удобно ?1$/ });
});

const failOnce = (operation: string): Fault => ({ operation, kind: 'status', status: 503 });

it('offers a new try when there is no session', async () => {
  openListing(failOnce('WizardListingFiltersSessionId'));
  await press('Попробовать еще раз');
  await screen.findByTestId('listing-all-filters-button');
});

it('offers a new try when specialists and filters could not be loaded', async () => {
  openListing(failOnce('ListingProfilesBeforeOrder'), failOnce('WizardListingFilters'));
  await press('Попробовать еще раз');
  await screen.findByRole('button', { name: 'Где удобно' });
});

it('shows a filter as it was if it could not be changed', async () => {
  const { stand } = openListing();
  await pressId('listing-all-filters-button');
  await screen.findByText('Дистанционно');
  stand.fault(failOnce('WizardRun'));
  await press('Дистанционно');
  await screen.findByRole('checkbox', { name: 'Дистанционно', checked: true });
  await screen.findByRole('checkbox', { name: 'Дистанционно', checked: false });
});

it('keeps the listing with its filters when they could not be reset', async () => {
  const { stand } = openListing();
  await pressId('listing-all-filters-button');
  await press('Дистанционно');
  stand.fault(failOnce('WizardListingFiltersSessionId'));
  await press('Сбросить');
  await screen.findByText(/^Что-то пошло не так/);
  await pressId('listing-check-profiles-button');
  await screen.findByRole('button', { name: /^Где удобно ?1$/ });
  expect(screen.getAllByTestId(/^listing-item/).length).toBeGreaterThan(0);
});

it('keeps the filters when their specialists could not be loaded', async () => {
  const { stand, asked } = openListing();
  await pressId('listing-all-filters-button');
  await press('Дистанционно');
  await waitFor(() => expect(asked('ListingProfilesBeforeOrder')).toBe(3)); // the specialists have been counted again
  stand.fault(failOnce('ListingProfilesBeforeOrder'));
  await pressId('listing-check-profiles-button');
  await press('Попробовать еще раз');
  await screen.findByRole('button', { name: /^Где удобно ?1$/ });
  expect(asked('WizardListingFiltersSessionId')).toBe(1); // when the listing was opened
});

it('keeps the specialists when later requests fail', async () => {
  const { stand, asked, queryClient } = openListing();
  const cards = () => screen.queryAllByTestId(/^listing-item/).length;
  await waitFor(() => expect(cards()).toBeGreaterThan(0));

  stand.fault(failOnce('ListingProfilesBeforeOrder'));
  await act(() => queryClient.refetchQueries({ queryKey: ['ListingProfilesBeforeOrder.infinite'] }));
  expect(cards()).toBeGreaterThan(0);

  stand.fault(failOnce('ListingProfilesBeforeOrder'));
  // Scrolls to the end. A simulated browser doesn't know any heights.
  const list = screen.getByTestId('listing-list');
  Object.defineProperty(list, 'scrollHeight', { value: 1100 });
  list.scrollTop = 1050;
  fireEvent.scroll(list);
  await press('Попробовать еще раз');
  expect(cards()).toBeGreaterThan(0);
  await waitFor(() => expect(screen.queryByText('Попробовать еще раз')).toBeNull());
  expect(asked('ListingProfilesBeforeOrder')).toBe(4);
});

async function openProfile() {
  const opened = openListing();
  fireEvent.click((await screen.findAllByTestId(/^listing-item/))[0]!);
  await screen.findByText('Предложить заказ');
  await untilScreenSettles();
  const { navigation, world } = opened;
  const open = () => navigation.getCurrentRoute()!;
  return { ...opened, open, sessionId: world.wizardSessions.at(-1)!.id };
}

it('hands on what was chosen', async () => {
  const { open, sessionId } = await openProfile();
  const profile = open().params as { profileId: string };
  expect(profile).toMatchObject({
    servicesIds: ['40100'],
    wizardSessionId: sessionId,
    fromSection: 'listing_pre_order',
    listingAnalyticsInfo: { sorting: 'SEAMLESS', listingType: 'listing_pre_order', prepPosition: 1 },
    canCreateOrder: true,
  });
  await press('Предложить заказ');
  await waitFor(() => expect(open().name).toBe(SUMMARY.UK));
  expect(open().params).toMatchObject({
    fromSection: 'page_prep',
    pserviceId: '40100',
    term: 'Математика',
    chosenSpec: { id: profile.profileId },
    sessionData: { domain: 'VOVERO_LISTING_FILTERS', sessionId },
  });
});

const sessionRequest = { operation: 'WizardListingFiltersSessionId' };

it('offers the order with the known session when the server is slow', async () => {
  const { stand, open, sessionId } = await openProfile();
  stand.fault({ ...sessionRequest, kind: 'hang' });
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await press('Предложить заказ');
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(open()).toMatchObject({ name: SUMMARY.UK, params: { sessionData: { sessionId } } });
});

it('offers no order once the customer has closed the profile', async () => {
  const { stand, asked, navigation, openNames } = await openProfile();
  const before = asked(sessionRequest.operation);
  stand.fault({ ...sessionRequest, kind: 'slow', ms: 200 });
  await press('Предложить заказ');
  await waitFor(() => expect(asked(sessionRequest.operation)).toBe(before + 1));
  act(() => navigation.goBack());
  await act(() => wait(400));
  expect(openNames()).toEqual([ROOT.LISTING]);
});
