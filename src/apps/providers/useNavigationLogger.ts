import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { logger } from '@core/logger';
import { monitoring } from '@platform/monitoring';

type Route = { key: string; name: string };

/** Tells the log and the monitoring which screen the customer is on. */
export function useNavigationLogger(container: NavigationContainerRef<ParamListBase> | null): void {
  useEffect(() => {
    let last: Route | undefined;
    return container?.addListener('state', () => {
      const route = container.getCurrentRoute() as Route | undefined;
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
