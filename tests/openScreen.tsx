import { createNavigationContainerRef } from '@react-navigation/native';
import { render } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { HeadersProvider } from '@core/headers';
import { GeoProvider } from '@entities/geo';
import { ChatSupportProvider } from '@entities/support';
import {
  type Navigation,
  type ParamsOf,
  type RootNavigator,
  type ScreenName,
  SCREENS,
} from '@libs/navigation';
import { ToastController } from '@libs/uikit-rn';
import { InitialDeeplinkProvider } from '@pages/main-page/links/InitialDeeplinkProvider';
import { PhoneFrame } from './PhoneFrame';
import { Screens } from './Screens';
import { type StandOptions, withStand } from './withStand';

type Options<Name extends ScreenName> = StandOptions & {
  /** The screen's route name, if it has parameters. */
  name?: Name;
  params?: ParamsOf<Name>;
  /** Registers the screens that can be opened from this one. */
  others?: (stack: RootNavigator) => ReactNode;
};

/**
 * For component tests: opens a screen as the app does, with the stand, the customer's location, sheets and toasts.
 */
export function openScreen<Name extends ScreenName>(
  Screen: ComponentType<{ navigation: Navigation<Name> }>,
  { name, params, others, ...options }: Options<Name> = {},
) {
  const { wrapper: WithStand, ...server } = withStand(options);
  const navigation = createNavigationContainerRef();
  render(
    <PhoneFrame>
      <HeadersProvider>
        <WithStand>
          <InitialDeeplinkProvider>
            <ChatSupportProvider uid="phone">
              <GeoProvider>
                <Screens container={navigation}>
                  {(Stack) => (
                    <>
                      <Stack.Screen
                        name={name ?? SCREENS.ROOT.EMPTY}
                        initialParams={params as object}
                        getComponent={() => Screen as ComponentType}
                      />
                      {others?.(Stack)}
                    </>
                  )}
                </Screens>
                <ToastController />
              </GeoProvider>
            </ChatSupportProvider>
          </InitialDeeplinkProvider>
        </WithStand>
      </HeadersProvider>
    </PhoneFrame>,
  );
  return {
    ...server,
    navigation,
    /** The names of the open screens, from bottom to top. */
    openNames: () => navigation.getRootState()?.routes.map((route) => route.name),
  };
}
