import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useIsDropdownOpened } from './useIsDropdownOpened';

/**
 * An invisible layer over the content while the menu is open. A tap on it closes the menu. People who cannot tap have the
 * toggle for that.
 */
export function DropdownOverlay({ dropdownIsOpened }: { dropdownIsOpened: SharedValue<boolean> }) {
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  return (
    isOpened && <Pressable tabIndex={-1} style={styles.overlay} onPress={() => dropdownIsOpened.set(false)} />
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', width: '100%', height: '100%', opacity: 0, zIndex: 3 },
});
