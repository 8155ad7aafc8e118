import { CommonActions } from '@react-navigation/native';
import { wait } from '@core/waiting';
import type { OpenRoutes } from './openRoutes';

/**
 * A browser's back button knows only what was open by itself. So the screens open one after another, each when the one
 * before it, which is the main screen at first, has got its place in the browser's history.
 */
export const openRoutes: OpenRoutes = async (navigation, routes) => {
  for (const { name, params } of routes) {
    await wait(0);
    navigation.dispatch(CommonActions.navigate(name, params));
  }
};
