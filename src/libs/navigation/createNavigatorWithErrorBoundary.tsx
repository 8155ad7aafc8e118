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
    /** False keeps the screens below the top one drawn, so that they show through transparent sheets. */
    detachInactiveScreens?: boolean;
  };

const fade = { animation: 'timing', config: { duration: 200 } } as const;

/**
 * For phones that are set to reduce motion. Transparent screens, like those of sheets, handle it themselves, but for those
 * with shared elements.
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

/** A stack in which a crashed screen affects neither the navigation state nor anything around the stack. */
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
  // The screens of the start come one at a time, and do not move: without a card they show sooner. A screen that could
  // open a sheet must not do so: it would get its card then, and be mounted anew.
  const only = state.routes.length === 1 ? descriptors[state.routes[0]!.key] : undefined;
  const { animation, gestureEnabled, headerShown } = only?.options ?? {};
  const isAlone = animation === 'none' && gestureEnabled === false && headerShown === false;
  return (
    <NavigationContent>
      {/* Going back from the crashed screen resets the boundary, as its button does. */}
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
            // In a browser react-native-screens drops the style of a screen that is never detached: its card has no height.
            // Cards with `detachPreviousScreen: false` stay drawn all the same.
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
