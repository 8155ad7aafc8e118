import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { type NavigationGuard, useNavigationCommonContext } from './navigationGuard';
import type { GivenParams, ParamsOf, RouteName } from './routeParams';
import { getCurrentRouteKey, getPreviousRouteNames } from './routeState';
import type { Navigation } from './screenProps';
import { insertScreenBeforeLast, removeLastScreens, removeScreenByName, removeScreens } from './stackRouter';

type Target<Name extends RouteName> = { screen: Name; params?: ParamsOf<Name>; navigationDelay?: number };

/** Milliseconds that the stack needs after routes were removed, before it can navigate again. */
const REMOVAL_SETTLED_AFTER = 100;

function guardedNavigation(navigation: Navigation, guard: NavigationGuard) {
  const { isNavigatingRef, ignoreNavigatingRef, isFocusAllowed, navigatingRouteKey, releaseLater } = guard;

  const start = () => {
    isNavigatingRef.current = true;
    releaseLater();
  };
  const mayStart = () => {
    const passed = ignoreNavigatingRef.current || !isNavigatingRef.current;
    ignoreNavigatingRef.current = false;
    return passed;
  };
  const markLeft = () => {
    navigatingRouteKey.set(getCurrentRouteKey(navigation.getState()));
  };

  function navigate<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
    if (!mayStart()) return;
    if (getPreviousRouteNames(navigation.getState()).at(-1) === name) {
      isNavigatingRef.current = false;
      return;
    }
    start();
    markLeft();
    navigation.dispatch(CommonActions.navigate(name, params));
  }

  /** `callback` runs after going back, and may navigate further. */
  function goBack(callback?: () => void): void {
    if (!mayStart()) return;
    start();
    markLeft();
    navigation.goBack();
    if (typeof callback !== 'function') return;
    setTimeout(() => {
      const wasNavigating = isNavigatingRef.current;
      isNavigatingRef.current = false;
      callback();
      isNavigatingRef.current ||= wasNavigating;
    }, 10);
  }

  /** Opens a screen with the animation of going back. */
  function navigateAsGoBack<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
    navigation.dispatch(insertScreenBeforeLast(name, params));
    // Once the new screen is drawn below. Before that it would count as a replacement, and open like any other.
    setTimeout(() => {
      markLeft();
      navigation.goBack();
    }, 0);
  }

  /** Removes routes, then runs `next` when the stack is ready for it. */
  function removeThen(
    action: ReturnType<typeof removeScreens>,
    next: () => void,
    delay = REMOVAL_SETTLED_AFTER,
  ): void {
    if (isNavigatingRef.current) return;
    start();
    ignoreNavigatingRef.current = true;
    isFocusAllowed.set(false);
    navigation.dispatch(action);
    isFocusAllowed.set(true);
    setTimeout(next, delay);
  }
  const open = (name: RouteName, params: object | undefined) => navigate(name, params);

  return {
    // oxlint-disable-next-line typescript/no-misused-spread -- a plain object, though its type says otherwise
    ...navigation,
    navigate,
    goBack,
    navigateAsGoBack,
    navigateWithRemoveLastScreens<Name extends RouteName>({
      screen,
      params,
      removeCount,
      navigationDelay,
    }: Target<Name> & { removeCount: number }): void {
      removeThen(removeLastScreens(removeCount), () => open(screen, params), navigationDelay);
    },
    /** Opens a new route of that name on top, and removes those further down. */
    removeScreenAndNavigate<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
      removeThen(removeScreenByName(name), () => open(name, params));
    },
    replaceWithRemoveScreens<Name extends RouteName>({
      screen,
      params,
      startRemoveIndex,
      removeCount,
      navigationDelay,
    }: Target<Name> & { startRemoveIndex: number; removeCount: number }): void {
      removeThen(
        removeScreens(startRemoveIndex, removeCount),
        // The calling screen, wherever it is by now. What the customer has opened instead stays.
        () => {
          ignoreNavigatingRef.current = false;
          navigation.dispatch({ ...StackActions.replace(screen, params), target: navigation.getState().key });
        },
        navigationDelay,
      );
    },
  };
}

export type VeltoNavigation = ReturnType<typeof guardedNavigation>;

/** The screen's navigation. While a navigation is under way it ignores further ones, like that of a double tap. */
export function useVeltoNavigation(): VeltoNavigation {
  const navigation = useNavigation<Navigation>();
  const guard = useNavigationCommonContext();
  return useMemo(() => guardedNavigation(navigation, guard), [navigation, guard]);
}

/** The calling screen's own route. */
export const useVeltoRoute = <Name extends RouteName>() =>
  useRoute<{ key: string; name: Name; params: ParamsOf<Name> }>();
