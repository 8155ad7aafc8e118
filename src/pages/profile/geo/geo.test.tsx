import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import type { FullProfile } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import { IntersectionObserverContext, ThemeProvider } from '@libs/uikit-rn';
import * as platform from '@platform/map';
import { monitoring } from '@platform/monitoring';
import { openScreen } from '../../../../tests/openScreen';
import { ProfileContext } from '../ProfileContext';
import { GeoBlock } from './GeoBlock';
import { GeoProfile } from './GeoProfile';
import { ProfileGeo } from './ProfileGeo';

const station = (text: string, lat: number) => ({
  text,
  geoplace: { lines: [], coordinates: { lat, lon: 37 } },
});
const group = (geoType: string, ...places: string[]) => ({
  geoType,
  title: null,
  values: [{ additional: 'По видеосвязи', values: places.map((text) => ({ text })) }],
});
/** The whole list is visible. */
const aList = () => ({
  scrollOffset: makeMutable(0),
  scrollHeight: makeMutable(800),
  hitSettings: { minVisiblePercent: 100, minFillViewportPercent: 100 },
  getScrollableNode: () => document.body,
});

it.each([
  ['', [], null],
  ['', [], [null, group('ELSEWHERE', 'Арбат')]],
  ['Принимает у себя', [['at_home', 0]], [{ ...group('HOME'), values: null }]],
  [
    'Принимает у себяАрбатРаботает дистанционноПо видеосвязи',
    [
      ['at_home', 1],
      ['remote', null],
    ],
    [group('REMOTE'), group('HOME', 'Арбат'), group('HOME', 'Другая')],
  ],
  ['Выезжает к клиентамАрбат Сокол', [['departure', 2]], [group('LEAVE', 'Арбат', 'Сокол')]],
])('says "%s" of where a specialist works, and tells once that it was seen', async (text, seen, geo) => {
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(100);
  const told: unknown[] = [];
  render(
    <IntersectionObserverContext value={aList()}>
      <GeoProfile
        geo={geo}
        onExpandClick={() => {}}
        onMapClick={() => {}}
        onGeoBlockShowed={({ blockType, itemsLength }) => told.push([blockType, itemsLength])}
      />
    </IntersectionObserverContext>,
    { wrapper: ThemeProvider },
  );
  expect(document.body.textContent).toBe(text);
  await waitFor(() => expect(told).toEqual(seen));
});

it('tells analytics what the customer sees and opens, with the hours between the two', async () => {
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(100);
  const geo = [group('LEAVE', 'Арбат', 'Бутово', 'Выхино', 'Гольяново'), group('REMOTE')];
  const profile = { geo, deltaTimeZoneFromMoscow: 2 } as unknown as FullProfile;
  const { navigation } = openScreen(
    () => (
      <ProfileContext value={{ profile, analyticsFetchers: [] }}>
        <IntersectionObserverContext value={aList()}>
          <GeoBlock />
        </IntersectionObserverContext>
      </ProfileContext>
    ),
    { others: ({ Screen }) => <Screen name={SCREENS.GEO.GEOPLACES} getComponent={() => () => null} /> },
  );
  fireEvent.click(await screen.findByText('Еще 1 район'));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toEqual({
      title: 'Выезжает к клиентам',
      items: geo[0]!.values[0]!.values,
    }),
  );
  const page = { from_section: 'page_prep' };
  const remote = { ...page, prep_geo_type: 'remote', timezone_delta_minutes: 120 };
  const departure = { ...page, prep_geo_type: 'departure', geo_departure_cnt: 4 };
  await waitFor(() =>
    expect(sent.filter(([name]) => name.startsWith('prep_geo'))).toEqual(
      expect.arrayContaining([
        ['prep_geo_shown', departure],
        ['prep_geo_shown', remote],
        ['prep_geo_clicked', { ...departure, prep_geo_list: ['Арбат', 'Бутово', 'Выхино', 'Гольяново'] }],
      ]),
    ),
  );
});

it('shows the places on a map, with marks that grow with it', async () => {
  let map: platform.MapViewProps = { tiles: '' };
  const setCenter = vi.fn();
  vi.spyOn(platform, 'Marker').mockImplementation(({ children }) => children);
  vi.spyOn(platform, 'MapView').mockImplementation(function FakeMap(props) {
    map = props;
    useImperativeHandle(props.ref, () => ({ setCenter }) as unknown as platform.MapHandle);
    return <div role="region">{props.children}</div>;
  });
  const items = [{ text: 'Район' }, station('Арбат', 55), station('Сокол', 56)];
  openScreen(ProfileGeo, { name: SCREENS.PROFILE.GEO, params: { items } });

  const region = await screen.findByRole('region');
  const sizes = () => [...region.querySelectorAll('svg')].map((mark) => Number(mark.getAttribute('width')));
  await waitFor(() => expect(setCenter).toHaveBeenLastCalledWith({ lat: 55, lon: 37, zoom: 17 }));
  expect(sizes()).toEqual([]);
  act(() => map.onMapLoaded?.());
  expect(sizes()).toEqual([200, 200]);
  const zoomTo = (zoom: number) => {
    act(() =>
      map.onCameraPositionChangeEnd?.({ nativeEvent: { point: { lat: 55, lon: 37 }, zoom, finished: true } }),
    );
    return Math.round(sizes()[0]!);
  };
  expect([14, 14.8, 15, 15.5, 16.5, 17.5, 19, 21].map(zoomTo)).toEqual([40, 40, 50, 80, 155, 300, 525, 650]);

  const chosen = () => screen.getByRole('tab', { selected: true }).textContent?.trim();
  expect(chosen()).toBe('Район');
  fireEvent.click(screen.getByText(/Сокол/));
  expect(chosen()).toBe('Сокол');
  expect(setCenter).toHaveBeenLastCalledWith({ lat: 56, lon: 37, zoom: 17 });
  fireEvent.click(screen.getByText(/Район/));
  expect(chosen()).toBe('Район');
  expect(setCenter).toHaveBeenCalledTimes(2);
});
