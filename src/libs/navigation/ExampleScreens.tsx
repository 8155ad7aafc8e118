import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TOKENS } from '@libs/uikit-rn/tokens';
import { createNavigatorWithErrorBoundary, type RootNavigator } from './createNavigatorWithErrorBoundary';
import { ErrorBoundaryContextProvider } from './errorBoundary';
import {
  NavigationCommonContextProvider,
  NavigationCommonResetContainer,
  NavigationContainerConnected,
} from './NavigationGuardProviders';
import { fillingCard } from './screenOptions';
import { SharedElementOverlay } from './shared-element/SharedElementOverlay';
import { SharedElementTransitionProvider } from './shared-element/SharedElementTransitionProvider';

const Stack = createNavigatorWithErrorBoundary();
const nothing = () => {};

/** For the kit page: a full-page stack of screens to navigate between. The first one is open. */
export function ExampleScreens({ children }: { children: (stack: RootNavigator) => ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height, margin: -TOKENS.spaces[4] }}>
      <ErrorBoundaryContextProvider
        nativeModuleReloadApp={nothing}
        versionInfo={{ app: null, build: null }}
        onError={nothing}
      >
        <NavigationCommonContextProvider>
          <NavigationContainerConnected documentTitle={{ enabled: false }}>
            <NavigationCommonResetContainer>
              <SharedElementTransitionProvider>
                <Stack.Navigator
                  screenOptions={{ animation: 'default', headerShown: false, cardStyle: fillingCard }}
                >
                  {children(Stack)}
                </Stack.Navigator>
                <SharedElementOverlay />
              </SharedElementTransitionProvider>
            </NavigationCommonResetContainer>
          </NavigationContainerConnected>
        </NavigationCommonContextProvider>
      </ErrorBoundaryContextProvider>
    </View>
  );
}
