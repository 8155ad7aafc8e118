import { CommonActions } from '@react-navigation/native';
import { wait } from '@core/waiting';
import type { OpenRoutes } from './openRoutes';

/**
 * A browser's back button only returns to screens that were opened separately. So they open one by one, each once
 * the previous one (at first the main screen) has been added to the browser's history.
 */
export const openRoutes: OpenRoutes = async (navigation, routes) => {
  for (const { name, params } of routes) {
    await wait(0);
    navigation.dispatch(CommonActions.navigate(name, params));
  }
};
