import { act, render, renderHook, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { mapPictures } from '@core/endpoints';
import { ThemeProvider } from '@libs/uikit-rn';
import { createStaticApiLink } from './staticApiLink';
import { useHeldCamera } from './useHeldCamera';
import { YandexStaticMap } from './YandexStaticMap';

const home = { lat: 55.1234567, lon: 37.7 };
const event = (point: typeof home, zoom: number, finished = true) => ({
  nativeEvent: { point, zoom, finished },
});

function holdCamera() {
  const listeners = {
    onCameraPositionChange: vi.fn(),
    onCameraPositionEndChange: vi.fn(),
    onChangeDragging: vi.fn(),
  };
  const { result } = renderHook(() => useHeldCamera({ defaultCenter: home, ...listeners }));
  const happens = (...given: Parameters<typeof event>) => act(() => result.current.onCamera(event(...given)));
  happens(home, 17);
  return {
    ...listeners,
    happens,
    hold: (...to: Parameters<typeof result.current.hold>) => act(() => result.current.hold(...to)),
  };
}

it('reports a stop only at a centre or zoom that the screen does not know yet', () => {
  const { happens, hold, onCameraPositionChange, onCameraPositionEndChange: ended } = holdCamera();
  expect(onCameraPositionChange).not.toHaveBeenCalled(); // the first event only reports the initial position
  happens(home, 17);
  expect(ended).toHaveBeenCalledTimes(1); // the screen expects zoom 15
  happens({ ...home, lat: 55.12345671 }, 17);
  expect(ended).toHaveBeenCalledTimes(1);
  happens({ ...home, lat: 55.1234568 }, 17);
  expect(ended).toHaveBeenCalledTimes(2);

  const office = { lat: 55, lon: 37 };
  hold({ centre: office, zoom: 16 });
  happens(office, 16);
  expect(ended).toHaveBeenCalledTimes(2);
  expect(onCameraPositionChange).toHaveBeenCalledTimes(4);
});

it('reports dragging and letting go, with the centre that the screen knows', () => {
  const { happens, onChangeDragging } = holdCamera();
  const away = { lat: 55, lon: 37 };
  happens(away, 15, false);
  happens(away, 15);
  expect(onChangeDragging.mock.calls).toEqual([
    [false, home],
    [true, home],
    [false, away],
  ]);
});

it.each([
  [400, 130, true, '650,260'],
  [300.4, 130, false, '300,130'],
  [390, 230, true, '650,450'],
])('asks for a picture of %d × %d (twice the size: %s) as %s', (width, height, x2, size) => {
  expect(createStaticApiLink({ lat: 55.7, lon: 37.6 }, width, height, 16, x2)).toBe(
    `${mapPictures}/1.x/?ll=37.6,55.7&size=${size}&z=16&l=map`,
  );
});

it('asks for no picture before it knows the place', () => {
  const map = (props: object) => <YandexStaticMap width={300} height={130} zoom={16} {...props} />;
  const { rerender } = render(map({}), { wrapper: ThemeProvider });
  const picture = () => screen.queryByLabelText('Карта');
  expect(picture()).toBeNull();
  rerender(map({ point: home, isLoading: true }));
  expect(picture()).toBeNull();
  rerender(map({ point: home }));
  expect(picture()).not.toBeNull();
});
