import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useWayBack } from '../sheet/useWayBack';
import { useIsDropdownOpened } from './useIsDropdownOpened';

/**
 * An invisible layer over the content while the menu is open. A tap on it closes the menu, and so does Android's back
 * button. People who cannot tap have the toggle for that. It has no colour, but is not transparent: iOS gives no touches
 * to transparent views.
 */
export function DropdownOverlay({ dropdownIsOpened }: { dropdownIsOpened: SharedValue<boolean> }) {
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  const close = () => dropdownIsOpened.set(false);
  useWayBack({ isOpen: isOpened, onBack: close });
  return isOpened && <Pressable accessible={false} tabIndex={-1} style={styles.overlay} onPress={close} />;
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 3 },
});
