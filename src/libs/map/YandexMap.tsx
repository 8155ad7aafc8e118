import {
  memo,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { mapTiles } from '@core/endpoints';
import { useMount } from '@core/hooks';
import { type CameraEvent, type MapHandle, MapView, type MapViewProps, type Point } from '@platform/map';
import { LocationIcon } from './LocationIcon';
import { type Centre, useHeldCamera } from './useHeldCamera';

export type YandexMapHandle = Pick<MapHandle, 'getVisibleRegion' | 'getCameraPosition'> & {
  /**
   * With `isKnown`, `onCameraPositionEndChange` isn't called, because the screen already knows the new position.
   */
  setCenter(centre: Centre, isKnown?: boolean): void;
  setZoom(zoom: number, isKnown?: boolean): void;
  setReady(isReady: boolean): void;
};

type YandexMapProps = Omit<MapViewProps, 'ref' | 'tiles'> & {
  ref?: Ref<YandexMapHandle>;
  /** Called when the map stops at a new centre or zoom level. */
  onCameraPositionEndChange?: (event: CameraEvent) => void;
  onChangeDragging?: (isDragging: boolean, centre: Centre | undefined) => void;
  defaultCenter?: Point;
  defaultZoom?: number;
  /** Draws nothing until `setReady(true)` is called. Use it on a screen that slides in first. */
  disableAutoReady?: boolean;
  /** Applied to the pin in the middle. */
  pinStyle?: StyleProp<ViewStyle>;
};

const pinSize = 48;

/** A map that moves under a fixed pin in its centre. */
export const YandexMap = memo(function YandexMap({
  ref,
  onCameraPositionChange,
  onCameraPositionEndChange,
  onChangeDragging,
  defaultCenter,
  defaultZoom,
  disableAutoReady = false,
  showUserPosition = false,
  style,
  pinStyle,
  onLayout,
  ...props
}: YandexMapProps) {
  const map = useRef<MapHandle>(null);
  const [isReady, setReady] = useState(false);
  const [middle, setMiddle] = useState<{ top: number; left: number }>();
  const { isDragging, hold, onCamera } = useHeldCamera({
    defaultCenter,
    onCameraPositionChange,
    onCameraPositionEndChange,
    onChangeDragging,
  });

  useMount(() => {
    if (disableAutoReady) return undefined;
    const timer = setTimeout(() => setReady(true), 50);
    return () => clearTimeout(timer);
  });
  const goToDefault = useEffectEvent(() => {
    if (defaultCenter) map.current?.setCenter({ ...defaultCenter, zoom: defaultZoom });
    else if (defaultZoom) map.current?.setZoom(defaultZoom);
  });
  // Must run before anyone can choose a place on the map, or the default would replace it.
  useLayoutEffect(() => {
    if (isReady) goToDefault();
  }, [isReady]);

  useImperativeHandle(ref, () => ({
    getVisibleRegion: (callback) => map.current?.getVisibleRegion(callback),
    getCameraPosition: (callback) => map.current?.getCameraPosition(callback),
    setCenter(centre, isKnown = false) {
      if (isKnown) hold({ centre, zoom: centre.zoom });
      map.current?.setCenter(centre);
    },
    setZoom(zoom, isKnown = false) {
      if (isKnown) hold({ zoom });
      map.current?.setZoom(zoom);
    },
    setReady,
  }));

  const placePin = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    setMiddle({ top: height / 2, left: width / 2 });
    onLayout?.(event);
  };
  if (!isReady) return null;
  return (
    <View style={[styles.map, style]}>
      <MapView
        testID="YandexMap"
        {...props}
        ref={map}
        tiles={mapTiles}
        showUserPosition={showUserPosition}
        style={styles.map}
        onLayout={placePin}
        onCameraPositionChange={onCamera}
      />
      {middle && (
        <LocationIcon isDragging={isDragging} size={pinSize} style={[styles.pin, middle, pinStyle]} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  map: { flex: 1 },
  // The pin's tip is at the middle of its lower edge.
  pin: { position: 'absolute', transform: [{ translateX: -pinSize / 2 }, { translateY: -pinSize }] },
});
