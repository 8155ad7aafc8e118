// Elements that two screens have in common. They do not travel between the screens yet: the whole screen fades.
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import type { FunctionComponent, ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type EasingFunction, Easing } from 'react-native-reanimated';
import { fadeInterpolation } from '../interpolators';
import { transparentScreen } from '../screenOptions';

type Rectangle = { x: number; y: number; width: number; height: number };
type Route = RouteProp<ParamListBase>;

/**
 * Runs on the UI thread in every frame. `position` goes from 0, the element's own place, to 1, its place on the other
 * screen.
 */
export type TransitionStyle = (flight: {
  position: number;
  startPositionSize: Rectangle;
  endPositionSize: Rectangle;
  insetsTop: number;
}) => TextStyle;

type SharedElementSettings = {
  /** The style of the layer between the two screens, during the transition. */
  overlayStyle: StackCardStyleInterpolator;
  gestureEnabled?: boolean;
  /** The ids of the elements that the two screens share. */
  sharedElements: (route: Route) => string[];
  timing?: { duration: number; easing: EasingFunction };
  animationEnabled?: (route: Route) => boolean;
};

/** The layer fades with the screen that it belongs to. */
export const scaleOverlayStyleOpacity = fadeInterpolation;

/** While screens only fade, there is nothing to provide and nothing to draw above them. */
export const SharedElementTransitionProvider = ({ children }: { children: ReactNode }) => children;

export const SharedElementOverlay = () => null;

/** A fade treats all elements alike, so the settings have no effect yet. */
export const withSharedElements = <Props extends object>(
  Screen: FunctionComponent<Props>,
  _settings: SharedElementSettings,
): FunctionComponent<Props> => Screen;

export const standardTiming = { duration: 300, easing: Easing.inOut(Easing.ease) };
const transition = { animation: 'timing', config: standardTiming } as const;

/** Options of a screen that has shared elements. */
export const emptyScreenOptions =
  ({ animationEnabled = () => true }: Pick<SharedElementSettings, 'animationEnabled'> = {}) =>
  ({ route }: { route: Route }): StackNavigationOptions => ({
    ...transparentScreen,
    animation: animationEnabled(route) ? 'default' : 'none',
    cardStyleInterpolator: fadeInterpolation,
    transitionSpec: { open: transition, close: transition },
  });

type ElementProps = {
  id: string;
  routeKey: string;
  tag?: string;
  transitionStyle?: TransitionStyle;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** An element that two screens have in common. */
export const SharedElement = ({ id, style, children }: ElementProps) => (
  <View nativeID={id} style={style}>
    {children}
  </View>
);
