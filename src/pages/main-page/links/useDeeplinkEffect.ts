import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Navigation } from '@libs/navigation';
import { useInitialDeeplinkContext } from './InitialDeeplinkProvider';
import { getRoutesFromDeeplink, type LinkRoute } from './linkRoutes';
import { useDeeplinkConverter } from './useDeeplinkConverter';

/** A single screen opens over the others. A stack takes the place of all that is open. */
function openRoutes(navigation: Navigation, routes: LinkRoute[]): void {
  const index = routes.length - 1;
  navigation.dispatch(
    index > 0 ? CommonActions.reset({ index, routes }) : CommonActions.navigate(routes[index]!),
  );
}

/** Follows the link that waits, once. For the main screen, whose navigation is that of the root. */
export function useDeeplinkEffect(): { isDeeplinkProcessing: boolean } {
  const navigation = useNavigation<Navigation>();
  const { initialDeeplink, cleanInitialUrl } = useInitialDeeplinkContext();
  const { isLoading, path } = useDeeplinkConverter(initialDeeplink);
  useEffect(() => {
    if (isLoading || !path) return;
    openRoutes(navigation, getRoutesFromDeeplink(path));
    cleanInitialUrl();
  }, [isLoading, path, navigation, cleanInitialUrl]);
  return { isDeeplinkProcessing: isLoading };
}
