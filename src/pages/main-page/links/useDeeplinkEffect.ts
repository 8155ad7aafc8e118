import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Navigation } from '@libs/navigation';
import { useInitialDeeplinkContext } from './InitialDeeplinkProvider';
import { getRoutesFromDeeplink } from './linkRoutes';
import { openRoutes } from './openRoutes';
import { useDeeplinkConverter } from './useDeeplinkConverter';

/** Follows the link that waits, once. For the main screen, whose navigation is that of the root. */
export function useDeeplinkEffect(): { isDeeplinkProcessing: boolean } {
  const navigation = useNavigation<Navigation>();
  const { initialDeeplink, cleanInitialUrl } = useInitialDeeplinkContext();
  const { isLoading, path } = useDeeplinkConverter(initialDeeplink);
  useEffect(() => {
    if (isLoading || !path) return;
    void openRoutes(navigation, getRoutesFromDeeplink(path));
    cleanInitialUrl();
  }, [isLoading, path, navigation, cleanInitialUrl]);
  return { isDeeplinkProcessing: isLoading };
}
