import {
  type NavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { logger, setLoggerFetcherContext } from '@core/logger';
import { monitoring } from '@platform/monitoring';
import { queryClient } from '../queryClient';

type Route = { key: string; name: string };

/** Reports the current screen to the log and to monitoring. */
function useNavigationLogger(container: NavigationContainerRef<ParamListBase> | undefined): void {
  useEffect(() => {
    if (!container) return undefined;
    setLoggerFetcherContext({ queryClient, navigationContainer: container });
    let last: Route | undefined;
    return container.addListener('state', () => {
      const route = container.getCurrentRoute();
      if (route?.key !== last?.key) {
        if (route?.name) monitoring.setScreenName(route.name);
        logger.info(
          {
            event: { category: 'navigation', action: 'changeScreen' },
            msgData: { prevRoute: last?.name, route: route?.name },
          },
          'Navigated on screen',
        );
      }
      last = route;
    });
  }, [container]);
}

/** A separate component, so that changing the screen doesn't render the providers around it. */
export function ScreenLog() {
  useNavigationLogger(useContext(NavigationContainerRefContext));
  return null;
}
