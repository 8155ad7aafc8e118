import type { createNavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  createNavigatorWithErrorBoundary,
  ErrorBoundaryContextProvider,
  NavigationCommonContextProvider,
  NavigationContainerConnected,
  type RootNavigator,
} from '@libs/navigation';

const Stack = createNavigatorWithErrorBoundary();
const nothing = () => {};

type ScreensProps = {
  container?: ReturnType<typeof createNavigationContainerRef<ParamListBase>>;
  /** Registers the screens. The first one is open. */
  children: (stack: RootNavigator) => ReactNode;
};

/** For component tests: the app's own navigator, without movements. */
export const Screens = ({ container, children }: ScreensProps) => (
  <ErrorBoundaryContextProvider
    nativeModuleReloadApp={nothing}
    versionInfo={{ app: null, build: null }}
    onError={nothing}
  >
    <NavigationCommonContextProvider>
      <NavigationContainerConnected ref={container}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          {children(Stack)}
        </Stack.Navigator>
      </NavigationContainerConnected>
    </NavigationCommonContextProvider>
  </ErrorBoundaryContextProvider>
);
