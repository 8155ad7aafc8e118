import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useMount } from '@core/hooks';
import { useKeyboard } from '@libs/keyboard';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';
import { trackCitySelectorDistAlertShown, trackCitySelectorGetDistClicked } from './trackers';

/** Specialists who work remotely are listed under the capital. */
const REMOTE_WORK = { node: { geoCityId: 'msk' } };

/** Offers remote work when a search finds no city. */
export function AutoSuggestEmptyComponent() {
  const styles = useStyleSheet(sheet);
  useMount(trackCitySelectorDistAlertShown);
  return (
    <View style={styles.message}>
      <DeprecatedHeading size="s" color="g500" style={[styles.centred, styles.title]}>
        Можем помочь только дистанционно
      </DeprecatedHeading>
      <DeprecatedTypography size="m" color="g450" style={styles.centred}>
        В вашем регионе пока нет Велто, но у нас есть 220 846 специалистов, которые работают дистанционно.
      </DeprecatedTypography>
    </View>
  );
}

/**
 * The only way to continue without finding a city, so it isn't part of the list, which may end behind the keyboard.
 */
export function RemoteWorkButton({ onPress }: { onPress: (choice: { node: GeoChoice }) => void }) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { keyboardHeight } = useKeyboard();
  // An open keyboard covers the system's bar. With room for both, the button would lie on the search field.
  const aboveBar = useAnimatedStyle(() => ({ marginBottom: Math.max(0, bottom - keyboardHeight.get()) }));
  return (
    <Animated.View style={aboveBar}>
      <Button
        color="g200"
        onPress={() => {
          trackCitySelectorGetDistClicked(REMOTE_WORK.node.geoCityId);
          onPress(REMOTE_WORK);
        }}
        style={styles.button}
      >
        Ок, дистанционно подходит
      </Button>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  message: { flexGrow: 1, paddingVertical: spaces[4], alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  title: { marginBottom: spaces[2] },
  button: { marginTop: spaces[2], marginHorizontal: spaces[7], marginBottom: spaces[8] },
}));
