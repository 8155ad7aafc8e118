import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../tests/openScreen';
import { VerticalScreen } from './VerticalScreen';

const { LISTING, LISTING_VERTICAL } = SCREENS.ROOT;
afterEach(() => vi.restoreAllMocks());

it('tells what it offers each time it is shown, and opens the specialists of a service', async () => {
  const event = vi.spyOn(analytics, 'registerEvent');
  const { navigation } = openScreen(VerticalScreen, {
    name: LISTING_VERTICAL,
    params: { title: 'репетиторы', projectId: 'vr' },
    others: ({ Screen }) => <Screen name={LISTING} getComponent={() => () => null} />,
  });
  const fieldsOf = (name: string) =>
    event.mock.calls.flatMap(([each, fields]) => (each === name ? [fields] : []));
  await screen.findByText('Репетиторы');
  await screen.findByText('Поиск по предметам');
  const cards = await screen.findAllByTestId('serviceCard');
  await waitFor(() => expect(fieldsOf('listing_project_shown')).toHaveLength(1));

  fireEvent.click(cards[3]!);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(LISTING));
  const { serviceId, ...params } = navigation.getCurrentRoute()!.params as { serviceId: string };
  expect(params).toMatchObject({ projectId: 'vr', fromSection: 'listing_project' });
  expect(fieldsOf('listing_project_pservice_clicked')).toMatchObject([
    { pservice_id: Number(serviceId), page_number: 3, search_z_id: 'vr' },
  ]);
  act(() => navigation.goBack());
  await waitFor(() => expect(fieldsOf('listing_project_shown')).toHaveLength(2));
  const [{ pservice_ids: ids }] = fieldsOf('listing_project_shown') as [{ pservice_ids: number[] }];
  expect(ids).toHaveLength(cards.length);
  expect(ids[3]).toBe(Number(serviceId));
});
