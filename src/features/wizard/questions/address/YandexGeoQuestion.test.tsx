import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect, useImperativeHandle } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import * as maps from '@libs/map';
import * as location from '@platform/location';
import * as platform from '@platform/map';
import { permissions } from '@platform/permissions';
import { openSlide } from '../../../../../tests/openSlide';
import { tellSizesOnce } from '../../../../../tests/sizes';
import { untilNextTap } from '../../../../../tests/taps';

type Point = platform.Point;

/** Longer than the map must rest before its position is looked up. */
const STILL = 700;
const garden: Point = { lat: 55.7574, lon: 37.617 };
const park: Point = { lat: 55.7617, lon: 37.599 };

/** The address slide, with a simulated map that only sends events. */
async function openMap(...[name, number]: Parameters<typeof openSlide> | []) {
  tellSizesOnce(); // otherwise the map doesn't know that its slide is visible
  // A sheet needs the window's height.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  window.dispatchEvent(new Event('resize'));
  let map: platform.MapViewProps | undefined;
  let camera = { point: garden, zoom: 15 };
  const tell = (finished: boolean) =>
    act(() => map?.onCameraPositionChange?.({ nativeEvent: { ...camera, finished } }));
  vi.spyOn(platform, 'MapView').mockImplementation(function FakeMap(props) {
    map = props;
    const setCenter: platform.MapHandle['setCenter'] = ({ zoom = camera.zoom, ...point }) => {
      camera = { point, zoom };
      setTimeout(() => tell(true));
    };
    useImperativeHandle(props.ref, () => ({ setCenter }) as platform.MapHandle);
    useEffect(() => void setTimeout(() => tell(true)), []);
    return <></>;
  });
  const slide = await openSlide(name ?? 'tap', number ?? 4);
  await waitFor(() => expect(map).toBeDefined());
  const asked = (operation: string) =>
    slide.stand.received.requests.filter((request) => request.operation === operation).length;
  return {
    ...slide,
    asked,
    answer: () => slide.answersTo(1)?.[0],
    press: (point: Point) => act(() => map?.onMapPress?.({ nativeEvent: point })),
    /** The finger stays on the map. */
    drag: () => tell(false),
    move: (point: Point) => {
      camera = { ...camera, point };
      tell(false);
      tell(true);
    },
  };
}

const field = () => screen.getByTestId('YangexGeoInput').textContent;
/** Opens the search and types into it. */
async function search(value: string) {
  fireEvent.click(screen.getByTestId('YangexGeoInput'));
  fireEvent.change(await screen.findByTestId('YandexGeoBottomSheetInput'), { target: { value } });
}
const tapRecent = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/** The customer's position is only found when the returned function is called. */
function holdPosition() {
  vi.spyOn(permissions, 'askForLocation').mockResolvedValue('granted');
  let find = (_position: location.Position) => {};
  vi.spyOn(location, 'getCurrentPosition').mockReturnValue(new Promise((found) => (find = found)));
  return () => find({ coords: { latitude: park.lat, longitude: park.lon } });
}

it('looks up each movement once, and no place whose address is known', async () => {
  const { asked, answer, press, move } = await openMap();
  await wait(STILL);
  expect(asked('ReverseGeoCode')).toBe(0);

  move(garden);
  await wait(100);
  move(park);
  await waitFor(() => expect(answer()).toMatchObject({ coords: park, isValidRadius: true }));
  expect(asked('ReverseGeoCode')).toBe(1);
  press(garden);
  await waitFor(() => expect(answer()).toMatchObject({ coords: garden }));
  tapRecent('Садовая улица, 12');
  await waitFor(() => expect(answer()).toMatchObject({ text: 'Москва, Садовая улица, 12' }));
  await wait(STILL);
  expect(asked('ReverseGeoCode')).toBe(2);

  // When shown again, the address must still be the chosen one.
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  await screen.findAllByText('Когда удобно?');
  fireEvent.click(screen.getByRole('button', { name: 'Назад' }));
  await waitFor(() => expect(field()).toContain('Садовая улица, 12'));
  await wait(STILL);
  expect(asked('ReverseGeoCode')).toBe(2);
  expect(answer()).toMatchObject({ text: 'Москва, Садовая улица, 12' });
});

it('keeps the newest choice, whatever is found later', async () => {
  const { stand, answer, press } = await openMap();
  stand.fault({ operation: 'ReverseGeoCode', kind: 'slow', ms: 300, times: 1 });
  press(park);
  tapRecent('Садовая улица, 12');
  await wait(500);
  expect(answer()).toMatchObject({ text: 'Москва, Садовая улица, 12' });
  expect(field()).toContain('Садовая улица, 12');
});

it('saves a chosen place that is found only after the sheet has gone', async () => {
  const { stand, answer, press, navigation } = await openMap();
  stand.fault({ operation: 'ReverseGeoCode', kind: 'slow', ms: 300, times: 1 });
  press(park);
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  act(() => navigation.goBack());
  await waitFor(() => expect(answer()).toMatchObject({ coords: park }));
  const steps = () =>
    stand.received.requests.flatMap(
      ({ variables }) => (variables as { input?: { method?: string } })?.input?.method ?? [],
    );
  await waitFor(() => expect(steps().at(-1)).toBe('CloseEditSlide'));
  expect(steps()).not.toContain('Submit');
});

it('goes on with the place that the map shows, not with the one before', async () => {
  const { stand, answer, press } = await openMap();
  tapRecent('Садовая улица, 12');
  stand.fault({ operation: 'ReverseGeoCode', kind: 'slow', ms: 300, times: 1 });
  press(park);
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  await screen.findAllByText('Когда удобно?');
  expect(answer()).toMatchObject({ coords: park });
});

it('still shows what was found when somebody returns to the search', async () => {
  await openMap();
  await search('лес');
  await screen.findByText('Лесной проезд');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByTestId('YandexGeoBottomSheetInput')).toBeNull());
  fireEvent.click(screen.getByTestId('YangexGeoInput'));
  expect(screen.getByTestId<HTMLInputElement>('YandexGeoBottomSheetInput').value).toBe('лес');
  screen.getByText('Лесной проезд');
});

it('finds what was typed without a network once that is back', async () => {
  const { stand } = await openMap();
  stand.fault({ path: '/suggest', kind: 'lostReply' });
  await search('лес');
  await waitFor(() => expect(stand.faults).toHaveLength(0));
  await wait(100);
  expect(screen.queryByText('Лесной проезд')).toBeNull();
  window.dispatchEvent(new Event('online'));
  await screen.findByText('Лесной проезд');
});

it('never passes the last place off as one that it could not find', async () => {
  const { stand, answer } = await openMap();
  tapRecent('Садовая улица, 12');
  stand.fault({ operation: 'GeoCode', kind: 'status', times: 2 });
  await search('лесная 7');
  fireEvent.click(await screen.findByText('Лесная улица, 7'));
  await waitFor(() => expect(answer()).toMatchObject({ precision: 0, isValidCoordinates: true }));
  expect(answer()).not.toMatchObject({ coords: { lat: 55.7521 } });
  // Below the window, the closed search could still be reached with the Tab key.
  await waitFor(() => expect(screen.queryByTestId('YandexGeoBottomSheetInput')).toBeNull());

  vi.spyOn(maps, 'suggestWithCoords').mockResolvedValue([{ title: 'Усадьба', subtitle: 'Москва', uri: '1' }]);
  await search('усадьба');
  fireEvent.click(await screen.findByText('Усадьба'));
  await waitFor(() => expect(answer()).toMatchObject({ text: 'Москва, Усадьба', isValidCoordinates: false }));
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  await screen.findByText('Проверьте адрес или выберите точку на карте');
});

it('leads from a search that fails to the map, from there to typing, and back', async () => {
  const log = vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, answer, press, drag } = await openMap();
  const countOf = (path: string) => stand.received.requests.filter((request) => request.path === path).length;
  stand.fault({ path: '/suggest', kind: 'status', times: 2 });
  stand.fault({ operation: 'ReverseGeoCode', kind: 'status', times: 3 });
  press(park);
  await screen.findByText(/Попробуйте ещё раз выбрать точку/);

  await search('лес');
  await waitFor(() => expect(countOf('/suggest')).toBe(1));
  await search('лесн');
  await screen.findAllByText(/выберите адрес на карте/);
  for (const point of [garden, park]) {
    const failures = log.mock.calls.length;
    press(point);
    // Only the latest choice counts, so the first must fail before the second.
    await waitFor(() => expect(log.mock.calls.length).toBeGreaterThan(failures));
  }
  await screen.findAllByText(/введите полный адрес вручную/);

  drag(); // closes the search
  const findPosition = holdPosition();
  fireEvent.click(await screen.findByRole('button', { name: 'Где я' }));
  await search('Дом у реки');
  await waitFor(() => expect(answer()).toMatchObject({ text: 'Дом у реки', useForFallback: true }));
  // Neither a position nor the search must come between while somebody is typing an address.
  findPosition();
  window.dispatchEvent(new Event('online'));
  await wait(400);
  expect(answer()).toMatchObject({ text: 'Дом у реки' });
  await search('');
  await waitFor(() => expect(answer()).toBeUndefined());
  expect(countOf('/suggest')).toBe(2);
  press(garden);
  await waitFor(() => expect(answer()).toMatchObject({ coords: garden }));
  await screen.findAllByText(/выберите адрес на карте/);
});

it('takes the customer to the city of the address, and back if they object', async () => {
  const { world, press } = await openMap('moving', 2);
  const places = () =>
    world.customers.flatMap(({ id, cityId, placeId }) => (id === '42' ? [cityId, placeId] : []));
  const before = places();
  press({ lat: 55.89, lon: 37.44 });
  await screen.findByText(/на Химки/);
  await waitFor(() => expect(places()).toEqual(['hmk', null]));
  fireEvent.click(screen.getByText('Не менять'));
  await waitFor(() => expect(places()).toEqual(before));
});

it('asks where the customer is, and says how to allow it', async () => {
  const { answer, events } = await openMap();
  const find = () => fireEvent.click(screen.getByRole('button', { name: 'Где я' }));
  const told = () => events().flatMap(([name]) => (/location/.test(name) ? [name] : []));
  const ask = vi.spyOn(permissions, 'askForLocation').mockResolvedValue('denied');
  const alert = vi.fn(() => false);
  vi.stubGlobal('confirm', alert);
  find();
  await waitFor(() => expect(alert).toHaveBeenCalledWith(expect.stringContaining('Разрешите доступ')));
  expect(told()).toEqual(['wizard_use_my_location_clicked', 'wizard_location_permission_requested']);

  ask.mockResolvedValue('granted');
  const coords = { latitude: park.lat, longitude: park.lon };
  vi.spyOn(location, 'getCurrentPosition').mockResolvedValue({ coords });
  await untilNextTap();
  find();
  await waitFor(() => expect(answer()).toMatchObject({ coords: park }));
  expect(told().slice(-2)).toEqual(['wizard_location_permission_success', 'wizard_use_my_location_success']);
});

it.each(['chooses an address', 'drags the map', 'searches', 'closes the sheet'])(
  'does not move a customer who %s before their position is found',
  async (what) => {
    const { answer, drag, navigation } = await openMap();
    const findPosition = holdPosition();
    const ask = () => fireEvent.click(screen.getByRole('button', { name: 'Где я' }));
    const choose = () => tapRecent('Садовая улица, 12');
    const others: Record<string, () => unknown> = {
      'drags the map': drag,
      searches: () => search('лес'),
      'closes the sheet': () => act(() => navigation.goBack()),
    };
    for (const step of others[what] ? [choose, ask, others[what]] : [ask, choose]) {
      await step();
      await untilNextTap();
    }
    findPosition();
    await wait(300);
    expect(answer()).toMatchObject({ text: 'Москва, Садовая улица, 12' });
  },
);
