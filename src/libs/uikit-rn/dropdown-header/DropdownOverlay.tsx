import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useIsDropdownOpened } from './useIsDropdownOpened';

/** Lies unseen over the content while the menu is open: a tap beside the menu closes it. */
export function DropdownOverlay({ dropdownIsOpened }: { dropdownIsOpened: SharedValue<boolean> }) {
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  return isOpened && <Pressable style={styles.overlay} onPress={() => dropdownIsOpened.set(false)} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', width: '100%', height: '100%', opacity: 0, zIndex: 3 },
});
