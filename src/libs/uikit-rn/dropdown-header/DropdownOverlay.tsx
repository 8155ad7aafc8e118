import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useWayBack } from '../sheet/useWayBack';
import { useIsDropdownOpened } from './useIsDropdownOpened';

type DropdownOverlayProps = { dropdownIsOpened: SharedValue<boolean>; closesOnBack?: boolean };

/**
 * An invisible layer on top of the content while the menu is open. Tapping it or pressing Android's back button
 * closes the menu. People who can't tap use the menu button instead. It has no colour but isn't transparent,
 * because iOS doesn't send touches to transparent views.
 */
export function DropdownOverlay({ dropdownIsOpened, closesOnBack = true }: DropdownOverlayProps) {
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  const close = () => dropdownIsOpened.set(false);
  useWayBack({ isOpen: isOpened && closesOnBack, onBack: close });
  return isOpened && <Pressable accessible={false} tabIndex={-1} style={styles.overlay} onPress={close} />;
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 3 },
});
