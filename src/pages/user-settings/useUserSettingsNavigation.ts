import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '@libs/navigation';

/**
 * The navigation for the settings pages, which can also open other screens. Unlike `useVeltoNavigation`, it doesn't
 * ignore taps right after a change of screen, because customers who return to the menu often tap the next row.
 */
export const useUserSettingsNavigation = () => useNavigation<ScreenProps['navigation']>();
