import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
  type TypedNavigator,
  useLocale,
  useNavigationBuilder,
} from '@react-navigation/native';
import {
  type StackNavigationEventMap,
  type StackNavigationOptions,
  type StackNavigationProp,
  StackView,
} from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { DefaultErrorFullScreen } from './DefaultErrorFullScreen';
import { ErrorBoundary, type FallbackProps, useErrorBoundaryEvents } from './errorBoundary';
import { fadeInterpolation, withoutMovement } from './interpolators';
import { layOutScreen } from './layOutScreen';
import type { RouteName, Routes } from './routeParams';
import { fillingCard } from './screenOptions';
import type { Navigation } from './screenProps';
import { flightSpec } from './shared-element/withSharedElements';
import { type StackState, VeltoStackRouter } from './stackRouter';

type Props<ParamList extends ParamListBase = ParamListBase> = DefaultNavigatorOptions<
  ParamList,
  string | undefined,
  StackState,
  StackNavigationOptions,
  StackNavigationEventMap,
  StackNavigationProp<ParamList>
> &
  StackRouterOptions & {
    ErrorFallbackComponent?: ComponentType<FallbackProps>;
    onReset?: () => void;
    /** False keeps the screens below the top one drawn, so that they are visible behind transparent sheets. */
    detachInactiveScreens?: boolean;
  };

const fade = { animation: 'timing', config: { duration: 200 } } as const;

/**
 * For phones set to reduce motion. Transparent screens, such as those with sheets, handle this themselves, except
 * those with shared elements.
 */
const withoutMovements = <Descriptor extends { options: StackNavigationOptions }>(
  descriptors: Record<string, Descriptor>,
): Record<string, Descriptor> =>
  Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => {
      const { options } = descriptor;
      const isOwnAnimation =
        options.presentation === 'transparentModal' && options.transitionSpec !== flightSpec;
      if (isOwnAnimation) return [key, descriptor];
      const fading = {
        cardStyleInterpolator:
          options.cardStyle === fillingCard
            ? fadeInterpolation
            : withoutMovement(options.cardStyleInterpolator),
        transitionSpec: { open: fade, close: fade },
      };
      return [key, { ...descriptor, options: { ...options, ...fading } }];
    }),
  );

/** A stack in which a crashed screen affects neither the navigation state nor anything outside the stack. */
function StackWithErrorBoundary({
  ErrorFallbackComponent = DefaultErrorFullScreen,
  onReset,
  detachInactiveScreens,
  ...props
}: Props) {
  const events = useErrorBoundaryEvents();
  const { direction } = useLocale();
  const reducesMotion = useReducedMotion();
  const { state, describe, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    StackState,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackNavigationOptions,
    StackNavigationEventMap
  >(VeltoStackRouter, { screenLayout: layOutScreen, ...props });
  // The start screens appear one at a time without moving, and are shown sooner without a card. This doesn't suit a
  // screen that can open a sheet: it would get its card at that moment, and be mounted again.
  const only = state.routes.length === 1 ? descriptors[state.routes[0]!.key] : undefined;
  const { animation, gestureEnabled, headerShown } = only?.options ?? {};
  const isAlone = animation === 'none' && gestureEnabled === false && headerShown === false;
  return (
    <NavigationContent>
      {/* Going back from the crashed screen resets the boundary, like its button. */}
      <ErrorBoundary
        {...events}
        FallbackComponent={ErrorFallbackComponent}
        onReset={onReset}
        resetKeys={[getShownRoutes(state)]}
      >
        {only && isAlone ? (
          only.render()
        ) : (
          <StackView
            // In a browser, react-native-screens ignores the style of a screen that is never detached, so its card
            // has no height. Cards with `detachPreviousScreen: false` stay drawn anyway.
            detachInactiveScreens={Platform.OS === 'web' || detachInactiveScreens}
            direction={direction}
            state={state}
            describe={describe}
            descriptors={reducesMotion ? withoutMovements(descriptors) : descriptors}
            navigation={navigation}
          />
        )}
      </ErrorBoundary>
    </NavigationContent>
  );
}

const getShownRoutes = ({ routes }: StackState) => routes.map(({ key }) => key).join();

type Types = {
  ParamList: Routes;
  NavigatorID: string | undefined;
  State: StackNavigationState<ParamListBase>;
  ScreenOptions: StackNavigationOptions;
  EventMap: StackNavigationEventMap;
  NavigationList: { [Name in RouteName]: Navigation<Name> };
  Navigator: ComponentType<Props<Routes>>;
};
export type RootNavigator = TypedNavigator<Types, undefined>;

export const createNavigatorWithErrorBoundary = (): RootNavigator =>
  createNavigatorFactory(StackWithErrorBoundary)() as RootNavigator;
