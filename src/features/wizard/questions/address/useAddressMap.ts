import { useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useMount, usePersistCallback } from '@core/hooks';
import type { CameraEvent, YandexMapHandle } from '@libs/map';
import type { Position } from '@platform/location';
import type { WidgetOf } from '../questionWidget';
import {
  type AddressSuggestItem,
  getInitialZoom,
  getZoomByPrecision,
  type Point,
  type RecentAddressItem,
} from './addresses';
import type { useAddressHandlers } from './useAddressHandlers';

/** How many milliseconds the map must rest before its position is looked up and the panel returns. */
const STILL = 600;

type Handlers = Pick<
  ReturnType<typeof useAddressHandlers>,
  'handleChangeCenter' | 'handleSuggestion' | 'handleRecentAddress'
>;
type Options = Handlers &
  Pick<WidgetOf<'YandexGeo'>, 'values' | 'analyticsAction'> & {
    isBottomHidden: SharedValue<number>;
    /** Called when the customer starts choosing a place in any way. */
    onChoose: () => void;
    onDrag: () => void;
  };

/** Connects the map with the address: reports places chosen on the map, and shows the others. */
export function useAddressMap({
  values,
  analyticsAction,
  isBottomHidden,
  onChoose,
  onDrag,
  handleChangeCenter,
  handleSuggestion,
  handleRecentAddress,
}: Options) {
  const ref = useRef<YandexMapHandle>(null);
  const zoom = useRef(getInitialZoom(values));
  const lookup = useRef<ReturnType<typeof setTimeout>>(undefined);
  const comeback = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The customer has asked for their position, and done nothing else about the address since. */
  const isPositionAwaited = useRef(false);
  const ignorePosition = () => {
    isPositionAwaited.current = false;
  };
  useMount(() => () => {
    clearTimeout(lookup.current);
    clearTimeout(comeback.current);
    ignorePosition();
  });

  const begin = () => {
    clearTimeout(lookup.current);
    ignorePosition();
    onChoose();
  };
  /** The map knows this destination, so it doesn't report a movement that would have to be looked up. */
  const centre = (point: Point) => ref.current?.setCenter({ ...point, zoom: zoom.current }, true);
  const isShown = useRef(false);
  const show = (point: Point) => {
    if (isShown.current) return;
    isShown.current = true;
    ref.current?.setReady(true);
    centre(point); // otherwise the first zoom counts as a movement
  };
  const choosePoint = (point: Point) => {
    begin();
    void handleChangeCenter(point);
  };

  // These are stable: the map doesn't have to render for a new answer, and would immediately call a new
  // `onChangeDragging`.
  const onCameraPositionEndChange = usePersistCallback(({ nativeEvent }: CameraEvent) => {
    if (nativeEvent.zoom) zoom.current = nativeEvent.zoom;
    clearTimeout(lookup.current);
    lookup.current = setTimeout(() => choosePoint(nativeEvent.point), STILL);
  });
  const onMapPress = usePersistCallback(({ nativeEvent: { lat, lon } }: { nativeEvent: Point }) => {
    if (!lat || !lon) return;
    centre({ lat, lon });
    choosePoint({ lat, lon });
  });
  const onChangeDragging = usePersistCallback((isDragging: boolean, at: Point | undefined) => {
    clearTimeout(comeback.current);
    if (isDragging) {
      onDrag();
      clearTimeout(lookup.current);
      ignorePosition();
      isBottomHidden.set(1);
      return;
    }
    if (isBottomHidden.get() === 1)
      analyticsAction({
        name: 'wizard_location_on_map_dragged',
        longitude: String(at?.lon),
        latitude: String(at?.lat),
      });
    comeback.current = setTimeout(() => isBottomHidden.set(0), STILL);
  });

  const awaitPosition = () => {
    isPositionAwaited.current = true;
  };
  const choosePosition = ({ coords: { latitude: lat, longitude: lon } }: Position) => {
    if (!isPositionAwaited.current) return;
    choosePoint({ lat, lon });
    centre({ lat, lon });
  };
  const chooseSuggestion = async (item: AddressSuggestItem) => {
    begin();
    const found = await handleSuggestion(item);
    if (!found) return;
    zoom.current = getZoomByPrecision(found.precision);
    centre(found.coordinates);
  };
  const chooseRecent = (item: RecentAddressItem) => {
    begin();
    const { precision, coords } = handleRecentAddress(item);
    zoom.current = getZoomByPrecision(precision);
    centre(coords);
  };
  return {
    ref,
    show,
    events: { onCameraPositionEndChange, onMapPress, onChangeDragging },
    awaitPosition,
    ignorePosition,
    choosePosition,
    chooseSuggestion,
    chooseRecent,
  };
}
