import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { Keyboard, Platform, Text } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { createGeoPages, useUserGeo } from '..';
import { openScreen } from '../../../../tests/openScreen';
import type { StandOptions } from '../../../../tests/withStand';
import { useCloseAfterKeyboard } from './useCloseAfterKeyboard';

const { SELECTOR_BOTTOM_SHEET, SELECTOR_FULL_SCREEN } = SCREENS.GEO;
const events: unknown[] = [];
beforeEach(() => {
  events.length = 0;
  vi.spyOn(monitoring, 'event').mockImplementation((name, data) => void events.push([name, data]));
  // A sheet needs the window's height.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  window.dispatchEvent(new Event('resize'));
});
const tracked = (name: string, cityId?: string) => [
  name,
  { from_section: 'page_auth', ...(cityId && { user_gity_id: cityId }) },
];

function Home() {
  const isReady = useUserGeo((geo) => geo.isReady);
  const city = useUserGeo((geo) => geo.geoCity?.name ?? 'везде');
  const place = useUserGeo((geo) => geo.geoplace?.name ?? 'везде');
  return <Text>{isReady && `Ищем: ${city}, ${place}`}</Text>;
}

/** The app after the customer has opened the list of cities. */
async function openCities(
  route: typeof SELECTOR_BOTTOM_SHEET | typeof SELECTOR_FULL_SCREEN,
  from: string,
  options?: StandOptions,
) {
  const { navigation, stand } = openScreen(Home, { others: createGeoPages, ...options });
  const onFinish = vi.fn();
  await screen.findByText(`Ищем: ${from}`);
  act(() => navigation.navigate(route, { clientId: '42', onFinish }));
  return { stand, onFinish };
}

const type = (text: string) =>
  fireEvent.change(screen.getByTestId('GeoSelectorInput'), { target: { value: text } });

it('changes the city from the sheet, and takes it back', async () => {
  await openCities(SELECTOR_BOTTOM_SHEET, 'Москва, Хамовники');
  fireEvent.click(await screen.findByText('Казань'));
  fireEvent.click(screen.getByText('Новосибирск')); // a double tap, while the sheet slides away under the finger
  await screen.findByText('Город изменен');
  expect(screen.queryByRole('slider')).toBeNull(); // the sheet's library would add one, in English
  await screen.findByText('Ищем: Казань, везде');
  expect(events).toEqual([tracked('city_selector_shown'), tracked('city_changed', 'kzn')]);

  fireEvent.click(screen.getByText('Отменить'));
  await screen.findByText('Ищем: Москва, Хамовники');
});

it('keeps the list until the typing pauses', async () => {
  await openCities(SELECTOR_BOTTOM_SHEET, 'Москва, Хамовники');
  await screen.findByText('Казань');
  type('М');
  screen.getByText('Казань');
  await screen.findByText('Мурманск');
  expect(screen.queryByText('Казань')).toBeNull();
});

it('does not rearrange the list after a choice', async () => {
  const { stand } = await openCities(SELECTOR_FULL_SCREEN, 'везде, везде', { world: 'nocity' });
  fireEvent.click(await screen.findByText('Казань'));
  await screen.findByText('Ищем: Казань, везде');
  type('Минск');
  await screen.findByText('Минская');
  const searches = stand.received.requests.filter(({ operation }) => operation === 'GeoSuggestions');
  expect(searches.map(({ variables }) => variables)).toEqual([
    { geoCountryId: 'ru' },
    { geoCountryId: 'ru', term: 'Минск' },
  ]);
});

it('offers remote work where a search finds nothing', async () => {
  const { stand, onFinish } = await openCities(SELECTOR_FULL_SCREEN, 'везде, везде', {
    world: 'nocity',
  });
  await screen.findByText('Казань');
  type('Атлантида');
  fireEvent.click(await screen.findByText('Ок, дистанционно подходит'));
  await waitFor(() => expect(onFinish).toHaveBeenCalledOnce());
  await screen.findByText('Ищем: Москва, везде');
  expect(stand.world.customers[0]).toMatchObject({ cityId: 'msk', placeId: null });
  expect(events).toEqual([
    tracked('city_selector_shown'),
    tracked('city_selector_dist_alert_shown'),
    tracked('city_selector_get_dist_clicked', 'msk'),
    tracked('city_changed', 'msk'),
  ]);
});

it.each([
  { kind: 'graphqlError', text: 'Поиск на ремонте', blamesNetwork: false },
  { kind: 'status', text: 'Что-то пошло не так, повторите позже', blamesNetwork: false },
  { kind: 'lostReply', text: 'У нас что-то сломалось', blamesNetwork: true },
] as const)('after a failed search ($kind) there are two ways on', async ({ kind, text, blamesNetwork }) => {
  // Starts without a city. Otherwise, the first letter would request the list without that city, and that request
  // would fail instead.
  const { stand } = await openCities(SELECTOR_FULL_SCREEN, 'везде, везде', { world: 'nocity' });
  await screen.findByText('Казань');
  stand.fault({ operation: 'GeoSuggestions', kind, message: 'Поиск на ремонте' });
  type('Каз');
  await screen.findByText(text);
  const retry = await screen.findByRole('button', { name: 'Попробовать еще раз' });
  screen.getByRole('button', { name: 'Ок, дистанционно подходит' });
  expect(screen.queryByText('Можем помочь только дистанционно')).toBeNull();
  expect(screen.queryAllByText(/Проверьте соединение/)).toHaveLength(blamesNetwork ? 1 : 0);
  fireEvent.click(retry);
  await screen.findByText('Казань');
  expect(screen.queryByText('Ок, дистанционно подходит')).toBeNull();
});

it('closes on Android once the keyboard has gone', () => {
  vi.useFakeTimers();
  const listeners: Record<string, () => void> = {};
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as () => void;
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  vi.spyOn(Keyboard, 'dismiss').mockImplementation(() => listeners.keyboardDidHide?.());
  const { OS } = Platform;
  Platform.OS = 'android';
  const onClose = vi.fn();
  const { result } = renderHook(() => useCloseAfterKeyboard(onClose));
  Platform.OS = OS;

  result.current();
  expect(onClose).toHaveBeenCalledTimes(1); // there was no keyboard
  listeners.keyboardDidShow?.();
  result.current();
  expect(onClose).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(100);
  expect(onClose).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
