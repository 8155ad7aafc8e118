// Shared options for each type of screen, so that they open, close and dim alike.
import {
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { Animated, Platform, StatusBar, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { MODAL_HEADER_HANDLER } from '@libs/uikit-rn/tokens';
import {
  buildHybridInterpolator,
  innerModalInterpolator,
  SCREEN_BORDER_RADIUS,
  type ScaleOptions,
  scaleScreenByScreenInterpolation,
  stillInterpolator,
  type Transition,
} from './interpolators';
import { HeaderPicker, SafeHeader, SubscreenHeader, UnsafeHeader } from './ModalHeader';

const atOnce = { animation: 'timing', config: { duration: 0, delay: 0 } } as const;

/** Otherwise, in a browser a long screen scrolls the whole page, including the header. */
export const fillingCard: ViewStyle = { flex: 1 };
const roundTop: ViewStyle = {
  ...fillingCard,
  borderTopLeftRadius: SCREEN_BORDER_RADIUS,
  borderTopRightRadius: SCREEN_BORDER_RADIUS,
  overflow: 'hidden',
};

/** For a screen that shows the one below through it, and handles its own gestures. */
export const transparentScreen: StackNavigationOptions = {
  presentation: 'transparentModal',
  headerShown: false,
  detachPreviousScreen: false,
  cardOverlayEnabled: false,
  cardStyle: { backgroundColor: 'transparent' },
  // On iOS, swiping back would close the whole screen instead of moving its sheet.
  gestureEnabled: false,
};

/** For a screen that contains a sheet, which has its own animation. */
export const bottomSheetOptions: StackNavigationOptions = {
  ...transparentScreen,
  cardStyleInterpolator: stillInterpolator,
  transitionSpec: { open: atOnce, close: atOnce },
};

const grabberHeader = (unsafeHeader: boolean) => {
  const Area = unsafeHeader ? UnsafeHeader : SafeHeader;
  return () => (
    <Area>
      <HeaderPicker />
    </Area>
  );
};

type RootOptions = StackNavigationOptions & {
  /** Draws the grabber over the content. */
  unsafeHeader?: boolean;
  transition?: Transition;
  /** Merged into the transition's styles. */
  customInterpolator?: StackCardStyleInterpolator;
};

/** A full screen opened from the root, which closes with a swipe. */
export function rootScreenOptions({
  unsafeHeader = false,
  transition = 'vertical',
  gestureDirection = transition,
  headerShown = true,
  gestureEnabled = true,
  customInterpolator,
  ...others
}: RootOptions = {}): StackNavigationOptions {
  return {
    cardStyleInterpolator: buildHybridInterpolator(transition, customInterpolator),
    cardOverlayEnabled: true,
    gestureResponseDistance: 250,
    gestureDirection,
    header: grabberHeader(unsafeHeader),
    headerMode: 'screen',
    headerShown,
    gestureEnabled,
    ...others,
  };
}

export const nonAnimatedRootScreenOptions = ({
  isInner = false,
  unsafeHeader = false,
} = {}): StackNavigationOptions => ({
  cardStyleInterpolator: () => ({}),
  cardStyle: { ...fillingCard, backgroundColor: 'transparent', overflow: 'hidden' },
  cardOverlayEnabled: false,
  animation: 'none',
  gestureEnabled: !isInner,
  gestureResponseDistance: 100,
  gestureDirection: 'vertical',
  header: grabberHeader(unsafeHeader),
  headerMode: 'screen',
  headerShown: isInner,
});

type SubScreenOptions = {
  scaleInterpolationOptions?: ScaleOptions;
  header?: StackNavigationOptions['header'];
};

/** A card that leaves the edge of the screen below visible. */
export function subScreenOptions({
  scaleInterpolationOptions = {},
  header = SubscreenHeader,
}: SubScreenOptions = {}): StackNavigationOptions {
  const statusBar = Platform.OS === 'ios' ? initialWindowMetrics?.insets.top : StatusBar.currentHeight;
  return {
    cardStyleInterpolator: scaleScreenByScreenInterpolation(scaleInterpolationOptions),
    cardStyle: {
      ...roundTop,
      marginTop: (statusBar ?? 0) + MODAL_HEADER_HANDLER.TOP_ALIGN,
      minHeight: 0, // in a browser, a card is as high as the window, so its bottom would be out of sight
    },
    detachPreviousScreen: false,
    cardOverlayEnabled: true,
    gestureEnabled: true,
    gestureDirection: 'vertical',
    header,
    headerMode: 'screen',
    headerShown: true,
  };
}

/** Closes with a sideways swipe. */
export const slideScreenOptions: StackNavigationOptions = {
  headerShown: false,
  ...TransitionPresets.SlideFromRightIOS,
};

export const slideSubScreenOptions: StackNavigationOptions = {
  ...slideScreenOptions,
  cardOverlayEnabled: Platform.OS === 'ios',
  gestureDirection: 'vertical',
};

export const innerModalScreenOptions: StackNavigationOptions = {
  cardStyle: roundTop,
  detachPreviousScreen: false,
  cardOverlayEnabled: true,
  gestureEnabled: true,
  gestureDirection: 'vertical',
  header: SubscreenHeader,
  headerMode: 'screen',
  headerShown: true,
  cardStyleInterpolator: innerModalInterpolator,
};

export const animatedGalleryFullscreenOptions: StackNavigationOptions = {
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
};

/** `swipeDownOffset` is 1 at rest. Dragging the picture away lowers it, which fades the screen out. */
export const galleryFullscreenOptions = ({
  swipeDownOffset,
}: {
  swipeDownOffset: Animated.Value;
}): StackNavigationOptions => ({
  ...transparentScreen,
  cardStyleInterpolator: ({ current }) => ({
    cardStyle: { opacity: Animated.multiply(current.progress, swipeDownOffset) },
  }),
});
