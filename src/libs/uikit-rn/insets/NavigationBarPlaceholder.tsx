import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStyleSheet, useStyleSheet } from '../theme';
import { useWindowInsets } from './useWindowInsets';

/** Prevents content from showing through Android's three-button navigation bar. */
export function NavigationBarPlaceholder() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useSafeAreaInsets();
  const { state } = useWindowInsets();
  return state === 'androidNavigationBar' && <View style={[styles.bar, { height: bottom }]} />;
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  bar: { position: 'absolute', bottom: 0, width: '100%', zIndex: 1, backgroundColor: colors.g100 },
}));
