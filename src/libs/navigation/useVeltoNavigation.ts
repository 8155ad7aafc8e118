import {
  CommonActions,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import { type NavigationGuard, useNavigationCommonContext } from './navigationGuard';
import type { GivenParams, ParamsOf } from './routeParams';
import { getCurrentRouteKey, getPreviousRouteNames } from './routeState';
import { insertScreenBeforeLast, removeLastScreens, removeScreenByName, removeScreens } from './stackRouter';

type Navigation = StackNavigationProp<ParamListBase>;
type Target<Name extends string> = { screen: Name; params?: ParamsOf<Name>; navigationDelay?: number };

/** How long the stack needs after routes were cut out before it may move again. */
const CUT_SETTLED_AFTER = 100;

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
    navigatingRouteKey.value = getCurrentRouteKey(navigation.getState());
  };

  function navigate<Name extends string>(name: Name, ...[params]: GivenParams<Name>): void {
    if (!mayStart()) return;
    if (getPreviousRouteNames(navigation.getState()).at(-1) === name) {
      isNavigatingRef.current = false;
      return;
    }
    start();
    markLeft();
    // A route of that name further down is gone back to, not opened twice.
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** `callback` runs once the screen has left; where it navigates itself, that gets through. */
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

  /** The new screen arrives as if it had been under this one. */
  function navigateAsGoBack<Name extends string>(name: Name, ...[params]: GivenParams<Name>): void {
    navigation.dispatch(insertScreenBeforeLast(name, params));
    markLeft();
    navigation.goBack();
  }

  /** Cuts routes out, then runs `next` once the stack has settled. */
  function cut(action: ReturnType<typeof removeScreens>, next: () => void, delay = CUT_SETTLED_AFTER): void {
    if (isNavigatingRef.current) return;
    start();
    ignoreNavigatingRef.current = true;
    isFocusAllowed.value = false;
    navigation.dispatch(action);
    isFocusAllowed.value = true;
    setTimeout(next, delay);
  }
  const open = (name: string, params: object | undefined) => navigate<string>(name, params);

  return {
    // oxlint-disable-next-line typescript/no-misused-spread -- a plain record, whatever its type says
    ...navigation,
    navigate,
    goBack,
    navigateAsGoBack,
    navigateWithRemoveLastScreens<Name extends string>({
      screen,
      params,
      removeCount,
      navigationDelay,
    }: Target<Name> & { removeCount: number }): void {
      cut(removeLastScreens(removeCount), () => open(screen, params), navigationDelay);
    },
    /** A fresh route of that name on top, in place of the one further down. */
    removeScreenAndNavigate<Name extends string>(name: Name, ...[params]: GivenParams<Name>): void {
      cut(removeScreenByName(name), () => open(name, params));
    },
    replaceWithRemoveScreens<Name extends string>({
      screen,
      params,
      startRemoveIndex,
      removeCount,
      navigationDelay,
    }: Target<Name> & { startRemoveIndex: number; removeCount: number }): void {
      cut(
        removeScreens(startRemoveIndex, removeCount),
        () => navigation.dispatch(StackActions.replace(screen, params)),
        navigationDelay,
      );
    },
  };
}

export type VeltoNavigation = ReturnType<typeof guardedNavigation>;

/** The screen's navigation, in which a second navigation is ignored while one is under way. */
export function useVeltoNavigation(): VeltoNavigation {
  const navigation = useNavigation<Navigation>();
  const guard = useNavigationCommonContext();
  return useMemo(() => guardedNavigation(navigation, guard), [navigation, guard]);
}

/** The calling screen's own route. */
export const useVeltoRoute = <Name extends string>() =>
  useRoute<{ key: string; name: Name; params: ParamsOf<Name> }>();
