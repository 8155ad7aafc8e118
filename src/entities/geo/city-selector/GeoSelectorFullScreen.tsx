import { KeyboardAvoidingView, View } from 'react-native';
import {
  SafeAreaView,
  type SCREENS,
  stay,
  useCustomHardwareBackButtonHandler,
  useFocusEffect,
  useSafeAreaViewHeaderHeight,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, MODAL_HEADER_HANDLER, useStyleSheet } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';
import { useUserGeo } from '../provider/GeoProvider';
import { AutoSuggestEmptyComponent, RemoteWorkButton } from './AutoSuggestEmptyComponent';
import { GeoSuggest } from './GeoSuggest';
import { trackCityChanged, trackCitySelectorShown } from './trackers';
import { usePresentGeo } from './usePresentGeo';

/** Asks a customer who has just signed in for their city. It can't be skipped, even with the back button. */
export function GeoSelectorFullScreen() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.GEO.SELECTOR_FULL_SCREEN>();
  const { height: headerTop } = useSafeAreaViewHeaderHeight();
  const { currentCountry, initialSelectedGeo } = usePresentGeo();
  const setUserGeo = useUserGeo((geo) => geo.setUserGeo);
  useCustomHardwareBackButtonHandler(useVeltoNavigation(), stay);
  useFocusEffect(trackCitySelectorShown);

  async function choose({ node }: { node: GeoChoice }): Promise<void> {
    trackCityChanged(node.geoCityId);
    await setUserGeo(node, params.clientId);
    params.onFinish?.();
  }

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={headerTop + MODAL_HEADER_HANDLER.HEIGHT}
        style={styles.screen}
      >
        <View style={styles.title}>
          <DeprecatedHeading size="m" color="g500" numberOfLines={2}>
            {'Где искать\nспециалистов'}
          </DeprecatedHeading>
        </View>
        <GeoSuggest
          currentCountry={currentCountry}
          initialSelectedGeo={initialSelectedGeo}
          onGeoSelected={(item) => void choose(item)}
          ListEmptyComponent={AutoSuggestEmptyComponent}
          wayOn={<RemoteWorkButton onPress={(remote) => void choose(remote)} />}
          style={styles.list}
        />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  screen: { flex: 1 },
  title: { marginTop: 30, marginBottom: spaces[4], marginLeft: spaces[7], justifyContent: 'center' },
  list: { flexShrink: 1, height: '100%' },
}));
