import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Navigation } from '@libs/navigation';
import { useInitialDeeplinkContext } from './InitialDeeplinkProvider';
import { Linking } from './linking';
import { openRoutes } from './openRoutes';
import { useDeeplinkConverter } from './useDeeplinkConverter';

/** Follows the pending link once. Use it on the main screen, because it needs the root's navigation. */
export function useDeeplinkEffect(): { isDeeplinkProcessing: boolean } {
  const navigation = useNavigation<Navigation>();
  const { initialDeeplink, cleanInitialUrl } = useInitialDeeplinkContext();
  const { isLoading, path } = useDeeplinkConverter(initialDeeplink);
  useEffect(() => {
    if (isLoading || initialDeeplink === null) return;
    if (path) void openRoutes(navigation, Linking.getStateFromPath(path).routes);
    // A link that could not be resolved isn't tried again: by then, the customer may be doing something else.
    cleanInitialUrl();
  }, [isLoading, initialDeeplink, path, navigation, cleanInitialUrl]);
  return { isDeeplinkProcessing: isLoading };
}
