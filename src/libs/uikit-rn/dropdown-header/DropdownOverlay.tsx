import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useIsDropdownOpened } from './useIsDropdownOpened';

/**
 * An invisible layer on top of the content while the menu is open. Tapping it closes the menu, and people who can't tap
 * go back instead. It has no colour but isn't transparent, because iOS doesn't send touches to transparent views.
 */
export function DropdownOverlay({ dropdownIsOpened }: { dropdownIsOpened: SharedValue<boolean> }) {
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  const close = () => dropdownIsOpened.set(false);
  return isOpened && <Pressable accessible={false} tabIndex={-1} style={styles.overlay} onPress={close} />;
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 3 },
});
