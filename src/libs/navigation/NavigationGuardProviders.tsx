import {
  type LinkingOptions,
  NavigationContainer,
  type NavigationContainerRef,
  NavigationContainerRefContext,
} from '@react-navigation/native';
import { type ComponentProps, type ReactNode, type Ref, useContext, useEffect, useState } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { logger } from '@core/logger';
import { NavigationCommonContext, type NavigationGuard, useNavigationCommonContext } from './navigationGuard';
import type { Routes } from './routeParams';
import { getCurrentRouteKey } from './routeState';

/** Milliseconds after which a navigation counts as finished. */
const SETTLED_AFTER = 750;

function makeGuard(): NavigationGuard {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const guard: NavigationGuard = {
    navigatingRouteKey: makeMutable<string | null>(null),
    isFocusAllowed: makeMutable(true),
    isNavigatingRef: { current: false },
    ignoreNavigatingRef: { current: false },
    mayContinueRef: { current: false },
    start() {
      guard.isNavigatingRef.current = true;
      guard.releaseLater();
    },
    releaseLater() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        guard.navigatingRouteKey.set(null);
        guard.isNavigatingRef.current = false;
      }, SETTLED_AFTER);
    },
  };
  return guard;
}

export function NavigationCommonContextProvider({ children }: { children: ReactNode }) {
  const [guard] = useState(makeGuard);
  return <NavigationCommonContext value={guard}>{children}</NavigationCommonContext>;
}

type ContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'ref' | 'linking'> & {
  ref?: Ref<NavigationContainerRef<ReactNavigation.RootParamList>>;
  linking?: LinkingOptions<Routes>;
};

/** If no navigator handles an action, the guard must be released, or it would ignore every later navigation. */
export function NavigationContainerConnected(props: ContainerProps) {
  const { isNavigatingRef } = useNavigationCommonContext();
  return (
    <NavigationContainer
      {...(props as ComponentProps<typeof NavigationContainer>)}
      onUnhandledAction={({ type, payload }) => {
        isNavigatingRef.current = false;
        const { name } = (payload ?? {}) as { name?: string };
        logger.debug({ msgData: { type, name } }, 'Navigation that leads nowhere');
        if (__DEV__ && name) console.warn(`No screen opened: no navigator contains "${name}"`);
      }}
    />
  );
}

/** Allows the next navigation once the root stack has shown a new route for a moment, however it got there. */
export function NavigationCommonResetContainer({ children }: { children: ReactNode }) {
  const container = useContext(NavigationContainerRefContext);
  const { releaseLater } = useNavigationCommonContext();
  useEffect(() => {
    let shown: string | null = null;
    return container?.addListener('state', () => {
      const key = getCurrentRouteKey(container.getRootState());
      if (key && key !== shown) releaseLater();
      shown = key;
    });
  }, [container, releaseLater]);
  return children;
}
