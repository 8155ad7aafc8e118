// Pieces that two screens share. They stay where they are, and their screen fades.
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import type { FunctionComponent, ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type EasingFunction, Easing } from 'react-native-reanimated';
import { fadeInterpolation } from '../interpolators';
import { transparentScreen } from '../screenOptions';

type Rectangle = { x: number; y: number; width: number; height: number };
type Route = RouteProp<ParamListBase>;

/** Runs on the UI thread in every frame of a flight, from the element's own place (0) to the other screen's (1). */
export type TransitionStyle = (flight: {
  position: number;
  startPositionSize: Rectangle;
  endPositionSize: Rectangle;
  insetsTop: number;
}) => TextStyle;

/** What a screen says of its transition. */
type SharedElementSettings = {
  /** How the layer between the two screens looks on the way. */
  overlayStyle: StackCardStyleInterpolator;
  gestureEnabled?: boolean;
  /** The ids of the elements that the two screens share. */
  sharedElements: (route: Route) => string[];
  timing?: { duration: number; easing: EasingFunction };
  animationEnabled?: (route: Route) => boolean;
};

/** The layer comes and goes with the screen that it belongs to. */
export const scaleOverlayStyleOpacity = fadeInterpolation;

/** A fade needs nothing around the screens, and no layer above them. */
export const SharedElementTransitionProvider = ({ children }: { children: ReactNode }) => children;

export const SharedElementOverlay = () => null;

/** The settings name what the screens share; a fade treats all of it alike. */
export const withSharedElements = <Props extends object>(
  Screen: FunctionComponent<Props>,
  _settings: SharedElementSettings,
): FunctionComponent<Props> => Screen;

export const standardTiming = { duration: 300, easing: Easing.inOut(Easing.ease) };
const transition = { animation: 'timing', config: standardTiming } as const;

/** Options of a screen whose opening and closing belong to its shared elements. */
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

/** A piece that two screens share. */
export const SharedElement = ({ id, style, children }: ElementProps) => (
  <View nativeID={id} style={style}>
    {children}
  </View>
);
