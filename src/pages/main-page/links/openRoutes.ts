import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '@libs/navigation';
import type { LinkRoute } from './linkRoutes';

export type OpenRoutes = (navigation: Navigation, routes: LinkRoute[]) => void | Promise<void>;

/** A single screen opens on top of the others. A stack replaces everything that is open. */
export const openRoutes: OpenRoutes = (navigation, routes) => {
  const index = routes.length - 1;
  const { name, params } = routes[index]!;
  navigation.dispatch(
    index > 0 ? CommonActions.reset({ index, routes }) : CommonActions.navigate(name, params),
  );
};
