import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { type ScreenProps, USER_SETTINGS_STACK_ID } from '@libs/navigation';

/**
 * The navigation for the settings pages, which can also open other screens. Its parent is always the settings' own
 * stack. Unlike `useVeltoNavigation`, it doesn't ignore taps right after a change of screen, because customers who
 * return to the menu often tap the next row.
 */
export function useUserSettingsNavigation() {
  const navigation = useNavigation<ScreenProps['navigation']>();
  return useMemo(
    // oxlint-disable-next-line typescript/no-misused-spread -- a plain object, though its type says otherwise
    () => ({ ...navigation, getParent: () => navigation.getParent(USER_SETTINGS_STACK_ID) }),
    [navigation],
  );
}
