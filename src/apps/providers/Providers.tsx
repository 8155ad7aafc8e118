import { DefaultTheme } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ErrorInfo, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { EventProvider } from '@core/event-bus';
import { HeadersProvider } from '@core/headers';
import { logger } from '@core/logger';
import { GeoProvider } from '@entities/geo';
import { PushNotificationsProvider } from '@entities/notifications';
import { OrderMediaUploaderProvider } from '@entities/photo-upload';
import {
  ErrorBoundaryContextProvider,
  NavigationCommonContextProvider,
  NavigationCommonResetContainer,
  NavigationContainerConnected,
  RootErrorBoundary,
  SharedElementTransitionProvider,
} from '@libs/navigation';
import { ThemeProvider, ToastController, TOKENS, WindowAdditionalInsetsProvider } from '@libs/uikit-rn';
import { ListingContextProvider } from '@pages/listing';
import { InitialDeeplinkProvider } from '@pages/main-page';
import { appVersion } from '@platform/device';
import { reloadAppBundle } from '@platform/host';
import { KeyboardProvider } from '@platform/keyboard';
import { queryClient } from '../queryClient';
import { AuthProvider } from './AuthProvider';
import { CommonApiHeaders } from './CommonApiHeaders';
import { linking } from './linking';
import { RtpConnectionProviderWrapper } from './RtpConnectionProviderWrapper';
import { ScreenLog } from './ScreenLog';
import { SupportOfDevice } from './SupportOfDevice';
import { trackErrorShown } from './trackErrorShown';

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: 'rgb(255, 45, 85)', background: TOKENS.colors.g100 },
};

function reportRenderError(error: unknown, { componentStack }: ErrorInfo): void {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: String(error) };
  trackErrorShown(name, message);
  logger.error(
    { error, msgData: { componentStack }, tags: ['@ui'], event: { action: 'errorBoundary' } },
    'Component render error',
  );
}

/** Screens that slide in or out are next to the window, and a browser would scroll to them. */
const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });

/** All of the app's contexts. Their order matters: a provider can only use those above it. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundaryContextProvider
      nativeModuleReloadApp={reloadAppBundle}
      versionInfo={appVersion}
      onError={reportRenderError}
    >
      <GestureHandlerRootView style={styles.window}>
        {/* Without the initial metrics, phones draw an empty first frame. */}
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <WindowAdditionalInsetsProvider
            insetAndroidWithNavigationBar={0}
            insetAndroidWithGestureBar={4}
            insetAndroidWithoutBars={16}
            insetIOSWithBottomBar={0}
            insetIOSWithoutBars={16}
          >
            <ThemeProvider>
              <RootErrorBoundary>
                <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
                  <HeadersProvider>
                    <CommonApiHeaders>
                      <NavigationCommonContextProvider>
                        <NavigationContainerConnected
                          linking={linking}
                          theme={navigationTheme}
                          documentTitle={{ enabled: false }}
                        >
                          <ScreenLog />
                          <NavigationCommonResetContainer>
                            <QueryClientProvider client={queryClient}>
                              <PushNotificationsProvider>
                                <RtpConnectionProviderWrapper>
                                  <InitialDeeplinkProvider>
                                    <SupportOfDevice>
                                      <GeoProvider>
                                        <AuthProvider>
                                          <OrderMediaUploaderProvider>
                                            <SharedElementTransitionProvider>
                                              <EventProvider>
                                                <ListingContextProvider>{children}</ListingContextProvider>
                                              </EventProvider>
                                            </SharedElementTransitionProvider>
                                          </OrderMediaUploaderProvider>
                                        </AuthProvider>
                                        {/* Next to the app, so that toasts also appear while the app isn't ready. */}
                                        <ToastController />
                                      </GeoProvider>
                                    </SupportOfDevice>
                                  </InitialDeeplinkProvider>
                                </RtpConnectionProviderWrapper>
                              </PushNotificationsProvider>
                            </QueryClientProvider>
                          </NavigationCommonResetContainer>
                        </NavigationContainerConnected>
                      </NavigationCommonContextProvider>
                    </CommonApiHeaders>
                  </HeadersProvider>
                </KeyboardProvider>
              </RootErrorBoundary>
            </ThemeProvider>
          </WindowAdditionalInsetsProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </ErrorBoundaryContextProvider>
  );
}
