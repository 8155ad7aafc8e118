import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { type NavigationGuard, useNavigationCommonContext } from './navigationGuard';
import type { GivenParams, ParamsOf, RouteName } from './routeParams';
import { getCurrentRouteKey, getPreviousRouteNames } from './routeState';
import type { Navigation } from './screenProps';
import { insertScreenBeforeLast, removeLastScreens, removeScreenByName, removeScreens } from './stackRouter';

type Target<Name extends RouteName> = { screen: Name; params?: ParamsOf<Name>; navigationDelay?: number };

/** How many milliseconds the stack needs after removing routes before it can navigate again. */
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
    // Waits until the new screen is drawn below. Otherwise this would count as a replacement, and be animated like
    // opening a screen.
    setTimeout(() => {
      markLeft();
      navigation.goBack();
    }, 0);
  }

  /** Removes routes, and runs `next` when the stack is ready. */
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
    /** Opens a new route with this name on top, and removes any others with the same name. */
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
        () => {
          ignoreNavigatingRef.current = false; // only `navigate` does this by itself
          // Replaces the calling screen, wherever it is by now. Anything the customer has opened in the meantime
          // stays.
          navigation.dispatch({ ...StackActions.replace(screen, params), target: navigation.getState().key });
        },
        navigationDelay,
      );
    },
  };
}

export type VeltoNavigation = ReturnType<typeof guardedNavigation>;

/**
 * The screen's navigation. While a navigation is in progress it ignores further ones, so a double tap has no
 * effect.
 */
export function useVeltoNavigation(): VeltoNavigation {
  const navigation = useNavigation<Navigation>();
  const guard = useNavigationCommonContext();
  return useMemo(() => guardedNavigation(navigation, guard), [navigation, guard]);
}

/** The calling screen's route. */
export const useVeltoRoute = <Name extends RouteName>() =>
  useRoute<{ key: string; name: Name; params: ParamsOf<Name> }>();
