import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TOKENS } from '../tokens';
import { useWindowInsets } from './useWindowInsets';

/** Keeps content from showing through Android's bar with three buttons. */
export function NavigationBarPlaceholder() {
  const { bottom } = useSafeAreaInsets();
  const { state } = useWindowInsets();
  return state === 'androidNavigationBar' && <View style={[styles.bar, { height: bottom }]} />;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, width: '100%', zIndex: 1, backgroundColor: TOKENS.colors.g100 },
});
