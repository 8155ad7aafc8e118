import {
  NavigationContainer,
  type NavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentProps, type ReactNode, type Ref, useContext, useEffect, useState } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { getCurrentRouteKey } from './routeState';
import { NavigationCommonContext, type NavigationGuard, useNavigationCommonContext } from './navigationGuard';

/** How long a navigation takes to settle. */
const SETTLED_AFTER = 750;

function makeGuard(): NavigationGuard {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const guard: NavigationGuard = {
    navigatingRouteKey: makeMutable<string | null>(null),
    isFocusAllowed: makeMutable(true),
    isNavigatingRef: { current: false },
    ignoreNavigatingRef: { current: false },
    releaseLater() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        guard.navigatingRouteKey.value = null;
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

type ContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'ref'> & {
  ref?: Ref<NavigationContainerRef<ParamListBase>>;
};

/** The navigation container. An action that no navigator knows must not keep the guard closed. */
export function NavigationContainerConnected(props: ContainerProps) {
  const { isNavigatingRef } = useNavigationCommonContext();
  return (
    <NavigationContainer
      {...(props as ComponentProps<typeof NavigationContainer>)}
      onUnhandledAction={() => {
        isNavigatingRef.current = false;
      }}
    />
  );
}

/** Opens the guard again once the root stack has shown the same route for a while, whoever led there. */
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
