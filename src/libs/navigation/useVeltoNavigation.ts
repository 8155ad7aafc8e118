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
  const { isNavigatingRef, ignoreNavigatingRef, mayContinueRef, isFocusAllowed, navigatingRouteKey } = guard;

  /**
   * A request or an animation may end when the customer has already opened another screen, or while this one is
   * closing. Navigating then would close the wrong screen, or open one that nobody asked for.
   */
  const isInSight = () => navigation.isFocused() || mayContinueRef.current;
  const mayStart = () => {
    const passed = ignoreNavigatingRef.current || !isNavigatingRef.current;
    ignoreNavigatingRef.current = false;
    return passed && isInSight();
  };
  const markLeft = () => {
    navigatingRouteKey.set(getCurrentRouteKey(navigation.getState()));
  };

  /** Without a source, the stack also closes its top screen for a screen that is gone. */
  const closeTop = () => {
    markLeft();
    navigation.dispatch({ ...CommonActions.goBack(), source: undefined });
  };

  function navigate<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
    if (mayStart()) open(name, params);
  }

  function open(name: RouteName, params: object | undefined): void {
    if (getPreviousRouteNames(navigation.getState()).at(-1) === name) {
      isNavigatingRef.current = false;
      return;
    }
    guard.start();
    markLeft();
    navigation.dispatch(CommonActions.navigate(name, params));
  }

  /** `callback` runs after going back, and may navigate further, though its screen is gone. */
  function goBack(callback?: () => void): void {
    if (!mayStart()) return;
    guard.start();
    closeTop();
    if (typeof callback !== 'function') return;
    setTimeout(() => {
      const wasNavigating = isNavigatingRef.current;
      isNavigatingRef.current = false;
      mayContinueRef.current = true;
      try {
        callback();
      } finally {
        mayContinueRef.current = false;
      }
      isNavigatingRef.current ||= wasNavigating;
    }, 10);
  }

  /** Opens a screen with the animation of going back. */
  function navigateAsGoBack<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
    if (!isInSight()) return;
    navigation.dispatch(insertScreenBeforeLast(name, params));
    // Waits until the new screen is drawn below. Otherwise this would count as a replacement, and be animated like
    // opening a screen.
    setTimeout(closeTop, 0);
  }

  /** Removes routes, and runs `next` when the stack is ready. */
  function removeThen(
    action: ReturnType<typeof removeScreens>,
    next: () => void,
    delay = REMOVAL_SETTLED_AFTER,
  ): void {
    if (!mayStart()) return;
    guard.start();
    isFocusAllowed.set(false);
    navigation.dispatch(action);
    isFocusAllowed.set(true);
    setTimeout(next, delay);
  }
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
          // Replaces the calling screen, wherever it is by now. Anything the customer has opened in the meantime
          // stays.
          navigation.dispatch({ ...StackActions.replace(screen, params), target: navigation.getState().key });
          ignoreNavigatingRef.current = true; // the new screen may navigate at once
        },
        navigationDelay,
      );
    },
  };
}

export type VeltoNavigation = ReturnType<typeof guardedNavigation>;

/**
 * The screen's navigation. It does nothing while another navigation is in progress, so a double tap has no effect,
 * and nothing once the screen is no longer in sight, so it can be used after a wait. If a screen must not stay open,
 * as when its order has been published, leave it in an effect that runs when `useIsFocused` is true again.
 */
export function useVeltoNavigation(): VeltoNavigation {
  const navigation = useNavigation<Navigation>();
  const guard = useNavigationCommonContext();
  return useMemo(() => guardedNavigation(navigation, guard), [navigation, guard]);
}

/** The calling screen's route. */
export const useVeltoRoute = <Name extends RouteName>() =>
  useRoute<{ key: string; name: Name; params: ParamsOf<Name> }>();
