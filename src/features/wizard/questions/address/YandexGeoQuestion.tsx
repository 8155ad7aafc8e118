import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { YandexMap } from '@libs/map';
import {
  Coverable,
  createStyleSheet,
  Icon24Search,
  Input,
  Spinner,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { WidgetOf } from '../questionWidget';
import { getInitialZoom } from './addresses';
import { AddressMethods } from './AddressMethods';
import { ErrorMessage } from './ErrorMessage';
import { GeoFailErrorMessage } from './GeoFailErrorMessage';
import { getMapShift } from './mapShift';
import { RecentAddressesTags } from './RecentAddresses';
import { RequestGeolocation } from './RequestGeolocation';
import { useAddressHandlers } from './useAddressHandlers';
import { useAddressMap } from './useAddressMap';
import { useAddressSearch } from './useAddressSearch';
import { useBottomPanelAnimation } from './useBottomPanelAnimation';
import { useCheckNewUserGeo } from './useCheckNewUserGeo';
import { useCurtain } from './useCurtain';
import { YandexSuggestCurtain } from './YandexSuggestCurtain';

const logoPosition = { horizontal: 'right', vertical: 'top' } as const;

/** Asks for an address, chosen on the map, with a search, or from recent ones. */
export function YandexGeoQuestion(props: WidgetOf<'YandexGeo'>) {
  const { label, view, hasPersonalData, errors, values, analyticsAction } = props;
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { state, geoTotalFailure, ...handlers } = useAddressHandlers(props);
  const { term, setTerm, search, ...found } = useAddressSearch(handlers.handleRequestSuggestions);
  const { ref: curtainRef, ...curtain } = useCurtain();
  const panel = useBottomPanelAnimation();
  const { ref: mapRef, ...map } = useAddressMap({
    ...handlers,
    values,
    analyticsAction,
    isBottomHidden: panel.isBottomHidden,
    onChoose: () => setTerm(undefined),
    onDrag: curtain.close,
  });
  const [defaults] = useState(() => ({ defaultCenter: state.point, defaultZoom: getInitialZoom(values) }));
  useCheckNewUserGeo();

  const mapHeight = useFullScreenBottomSheetHeightWithWindowInsets();
  const [panelHeight, setPanelHeight] = useState(0);
  const mapShift = getMapShift(mapHeight, panelHeight);
  const moveMap = {
    transitionProperty: 'transform',
    transitionDuration: useReducedMotion() ? 0 : 300,
  } as const;

  const methods = <AddressMethods onSubmit={handlers.submit} isAwaited={state.isSubmitAwaited} />;
  return (
    <View
      ref={hasPersonalData ? markSensitive : undefined}
      testID="YandexGeoSlide"
      style={styles.slide}
      onLayout={({ nativeEvent }) => {
        if (!nativeEvent.layout.height) return;
        map.show(state.point);
        panel.showBottomContent();
      }}
    >
      <Coverable isCovered={curtain.isCovering} style={styles.behindCurtain}>
        <Animated.View
          style={[styles.map, { height: mapHeight, transform: [{ translateY: -mapShift }] }, moveMap]}
        >
          <YandexMap
            ref={mapRef}
            {...defaults}
            disableAutoReady
            logoPosition={logoPosition}
            logoPadding={{ horizontal: 24, vertical: 24 + mapShift }}
            {...map.events}
          />
        </Animated.View>
        {state.isLoading && <Spinner width={26} height={26} color={colors.g500} style={styles.spinner} />}
        <Animated.View style={[styles.location, panel.locationStyle]}>
          <RequestGeolocation
            onGeolocationRequested={map.awaitPosition}
            onGeolocationReceived={map.choosePosition}
            analyticsAction={analyticsAction}
          />
        </Animated.View>
        <Animated.View
          style={[styles.panel, panel.bottomPanelStyle]}
          onLayout={({ nativeEvent: { layout } }) => {
            panel.setBottomPanelHeight(layout.height);
            setPanelHeight(layout.height);
          }}
        >
          <Animated.View style={[styles.content, panel.bottomContentStyle]}>
            <Input
              fake
              multiline
              testID="YangexGeoInput"
              leading={<Icon24Search color={colors.g500} />}
              placeholder={view?.placeholder || 'Ваш адрес'}
              label={label ?? undefined}
              value={state.address}
              invalid={errors.length > 0}
              fakeInputProps={{ numberOfLines: 2 }}
              onPress={curtain.open}
              style={styles.field}
            />
            <ErrorMessage errors={errors} size="s" style={styles.error} />
            {state.geoFailText && (
              <View style={styles.failure}>
                <GeoFailErrorMessage text={state.geoFailText} />
              </View>
            )}
            <RecentAddressesTags
              recentAddresses={state.recentAddresses}
              onAddressPress={map.chooseRecent}
              analyticsAction={analyticsAction}
            />
          </Animated.View>
          {methods}
        </Animated.View>
      </Coverable>
      {curtain.isMade && (
        <YandexSuggestCurtain
          ref={curtainRef}
          address={term ?? state.address}
          onChangeInputTerm={(text) => {
            map.ignorePosition();
            search(text);
          }}
          {...found}
          onSuggestionSelected={(item) => void map.chooseSuggestion(item)}
          recentAddresses={state.recentAddresses}
          onRecentAddressSelected={map.chooseRecent}
          onClose={curtain.close}
          onClosed={curtain.remove}
          geoTotalFailure={geoTotalFailure}
          geoFailText={state.geoFailText}
          onGeoFailureManualTextEntry={(text) => {
            map.ignorePosition();
            setTerm(text);
            handlers.handleGeoFailureManualTextEntry(text);
          }}
          methods={methods}
        />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  slide: { flex: 1, overflow: 'hidden' },
  behindCurtain: { flex: 1 },
  map: { position: 'absolute', top: 0, left: 0, right: 0 },
  spinner: { position: 'absolute', top: 24, left: 24 },
  location: { position: 'absolute', right: 24 },
  panel: { position: 'absolute', bottom: 0, left: 0, right: 0, minHeight: 160, justifyContent: 'flex-end' },
  content: {
    backgroundColor: colors.g100,
    borderTopLeftRadius: radii.xxl,
    borderTopRightRadius: radii.xxl,
    borderCurve: 'continuous',
    paddingTop: spaces[6],
    paddingBottom: spaces[4],
  },
  field: { marginHorizontal: spaces[4], maxHeight: 90 },
  error: { marginTop: spaces[2], marginHorizontal: spaces[7] },
  failure: { flexDirection: 'row', marginHorizontal: spaces[2] }, // aligned with the errors
}));
