import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '@libs/navigation';

/**
 * The navigation of the settings' pages, which also opens screens outside of them. It takes each tap, while that of
 * `useVeltoNavigation` ignores those right after a change of screen: whoever comes back to the menu taps its next row.
 */
export const useUserSettingsNavigation = () => useNavigation<ScreenProps['navigation']>();
