import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  createNavigatorWithErrorBoundary,
  ErrorBoundaryContextProvider,
  NavigationCommonContextProvider,
  NavigationCommonResetContainer,
  NavigationContainerConnected,
  type RootNavigator,
  ScreenPortalProvider,
} from '@libs/navigation';

const Stack = createNavigatorWithErrorBoundary();
const nothing = () => {};

type ScreensProps = {
  container?: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;
  onError?: (error: unknown) => void;
  /** Registers the screens. The first one is open. */
  children: (stack: RootNavigator) => ReactNode;
};

/** For component tests: the app's own navigator, without animations. */
export const Screens = ({ container, onError = nothing, children }: ScreensProps) => (
  <ErrorBoundaryContextProvider
    nativeModuleReloadApp={nothing}
    versionInfo={{ app: null, build: null }}
    onError={onError}
  >
    <NavigationCommonContextProvider>
      <NavigationContainerConnected ref={container}>
        <NavigationCommonResetContainer>
          <ScreenPortalProvider>
            {(portals) => (
              <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
                {children(Stack)}
                {portals.map((portal) => (
                  <Stack.Screen key={portal.name} {...portal} />
                ))}
              </Stack.Navigator>
            )}
          </ScreenPortalProvider>
        </NavigationCommonResetContainer>
      </NavigationContainerConnected>
    </NavigationCommonContextProvider>
  </ErrorBoundaryContextProvider>
);
