import {
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import {
  CardAnimationContext,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import { type FunctionComponent, useContext, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDerivedValue, useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { buildHybridInterpolator, dissolveInterpolation } from '../interpolators';
import { useCoversScreens } from '../layOutScreen';
import { fillingCard, transparentScreen } from '../screenOptions';
import { ScreenTransitionContext } from './screenTransition';
import { standardTiming, TransitionsContext } from './transitions';

type Route = RouteProp<ParamListBase>;

/** What happens to the rest of a screen while its elements move. */
type OverlayStyle = { vanishesAtOnce: boolean };

/** For a screen covered by its lowest element. When it closes, only the elements remain visible. */
export const scaleOverlayStyle: OverlayStyle = { vanishesAtOnce: true };
/** The rest of the screen fades. */
export const scaleOverlayStyleOpacity: OverlayStyle = { vanishesAtOnce: false };

type SharedElementSettings = {
  overlayStyle: OverlayStyle;
  /** The IDs of the elements that move, from bottom to top. */
  sharedElements: (route: Route) => string[];
  /** If it returns false, the elements don't move, and the screen is animated like any other. */
  animationEnabled?: (route: Route) => boolean;
};

type State = NavigationState | PartialState<NavigationState>;

/** The keys of a route and of the routes open inside it. */
const keysOf = (route: State['routes'][number] | undefined): string[] =>
  route ? [route.key ?? '', ...keysOf(route.state?.routes[route.state.index ?? 0])] : [];

/** Moves elements between screens when this one opens and closes. */
export const withSharedElements = <Props extends object>(
  Screen: FunctionComponent<Props>,
  { overlayStyle, sharedElements, animationEnabled = () => true }: SharedElementSettings,
): FunctionComponent<Props> =>
  function SharedElementScreen(props) {
    const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
    const route = useRoute();
    const { key: routeKey } = route;
    const transitions = useContext(TransitionsContext);
    const reducesMotion = useReducedMotion();
    // The only screen in a stack may have no card, and then receives no transition events.
    const hasCard = useContext(CardAnimationContext) !== undefined;
    const [isComplete, setIsComplete] = useState(!hasCard);
    const [isClosing, setIsClosing] = useState(false);
    const [isGone, setIsGone] = useState(false);
    const isOpened = useSharedValue(!hasCard);
    const value = useSharedValue(0);
    const { height } = useWindowDimensions();
    const progress = useDerivedValue(() => value.get() / height);

    useEffect(() => {
      isOpened.set(isComplete);
      if (isComplete) transitions?.settle();
      return () => transitions?.settle(); // it may close before it has opened
    }, [isComplete, isOpened, transitions]);

    /** Returns whether the element that covers the screen is moving. */
    const takeOff = (closes: boolean): boolean => {
      if (!transitions || reducesMotion || !animationEnabled(route)) return false;
      const { routes, index } = navigation.getState();
      const place = routes.findIndex(({ key }) => key === routeKey);
      // Don't animate if another screen has opened on top, or if a swipe back was cancelled.
      if (!closes && (place !== index || isComplete)) return false;
      return transitions.takeOff({
        direction: closes ? 'closing' : 'opening',
        ids: sharedElements(route),
        own: keysOf(route),
        // After a swipe back, the route is still there for a moment.
        below: keysOf(routes[place < 0 ? index : place - 1]),
      });
    };
    const start = usePersistCallback((closes: boolean) => {
      setIsClosing(closes);
      if (transitions?.turn(routeKey, closes ? 'closing' : 'opening')) return;
      setIsGone(takeOff(closes) && closes && overlayStyle.vanishesAtOnce);
    });
    const open = usePersistCallback(() => {
      transitions?.land(routeKey);
      setIsGone(false);
      setIsComplete(true);
    });
    const cover = usePersistCallback(() => {
      const isInStack = navigation.getState().routes.some(({ key }) => key === routeKey);
      if (isInStack) transitions?.land(routeKey);
    });
    useEffect(() => {
      const listeners = [
        navigation.addListener('transitionStart', ({ data }) => start(data.closing)),
        // When the screen closes, unmounting handles it: after a swipe, this event would be too early.
        navigation.addListener('transitionEnd', ({ data }) => !data.closing && open()),
        navigation.addListener('blur', cover),
      ];
      return () => listeners.forEach((remove) => remove());
    }, [navigation, start, open, cover]);
    // Runs with the screen's last frame, so that no element is missing in any frame.
    useLayoutEffect(() => () => transitions?.land(routeKey), [transitions, routeKey]);

    useCoversScreens({
      routeKey,
      isOpen: isComplete && !isClosing && overlayStyle.vanishesAtOnce,
      pull: value,
    });

    const gesture = useMemo(() => ({ isOpened, value, progress }), [isOpened, value, progress]);
    const transition = useMemo(
      () => ({ routeKey, isComplete, isClosing, gesture }),
      [routeKey, isComplete, isClosing, gesture],
    );
    return (
      <ScreenTransitionContext value={transition}>
        <View style={[styles.screen, isGone && styles.gone]}>
          <Screen {...props} />
        </View>
      </ScreenTransitionContext>
    );
  };

const timing = { animation: 'timing', config: standardTiming } as const;
export const flightSpec = { open: timing, close: timing };
const ordinaryInterpolator = buildHybridInterpolator('vertical');

/** Options for a screen with shared elements. */
export const emptyScreenOptions =
  ({ animationEnabled = () => true }: Pick<SharedElementSettings, 'animationEnabled'> = {}) =>
  ({ route }: { route: Route }): StackNavigationOptions => ({
    ...transparentScreen,
    cardStyle: [fillingCard, transparentScreen.cardStyle],
    animation: 'default',
    cardStyleInterpolator: animationEnabled(route) ? dissolveInterpolation : ordinaryInterpolator,
    transitionSpec: flightSpec,
  });

const styles = StyleSheet.create({ screen: { flex: 1 }, gone: { opacity: 0 } });
