import type { createNavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  createNavigatorWithErrorBoundary,
  ErrorBoundaryContextProvider,
  NavigationCommonContextProvider,
  NavigationCommonResetContainer,
  NavigationContainerConnected,
  type RootNavigator,
} from '@libs/navigation';

const Stack = createNavigatorWithErrorBoundary();
const nothing = () => {};

type ScreensProps = {
  container?: ReturnType<typeof createNavigationContainerRef<ParamListBase>>;
  onError?: (error: unknown) => void;
  /** Registers the screens. The first one is open. */
  children: (stack: RootNavigator) => ReactNode;
};

/** For component tests: the app's own navigator, without movements. */
export const Screens = ({ container, onError = nothing, children }: ScreensProps) => (
  <ErrorBoundaryContextProvider
    nativeModuleReloadApp={nothing}
    versionInfo={{ app: null, build: null }}
    onError={onError}
  >
    <NavigationCommonContextProvider>
      <NavigationContainerConnected ref={container}>
        <NavigationCommonResetContainer>
          <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
            {children(Stack)}
          </Stack.Navigator>
        </NavigationCommonResetContainer>
      </NavigationContainerConnected>
    </NavigationCommonContextProvider>
  </ErrorBoundaryContextProvider>
);
