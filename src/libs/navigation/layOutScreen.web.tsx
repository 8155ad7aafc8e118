import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import {
  CardAnimationContext,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import { type ReactElement, type RefObject, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { Animated, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { hideContent } from '@libs/uikit-rn/layout/hideContent';
import { pressBack } from '@platform/back-button/browserBack';
import { fillingCard } from './screenOptions';

type Stack = Pick<StackNavigationProp<ParamListBase>, 'getState' | 'addListener'>;
type ScreenInPage = { view: RefObject<View | null>; stack: Stack; covers: boolean };

/** Keyed by route. */
const screens = new Map<string, ScreenInPage>();

function hideCoveredScreens(stack: Stack): void {
  let isCovered = false;
  for (const { key } of stack.getState().routes.toReversed()) {
    const screen = screens.get(key);
    hideContent(screen?.view.current, isCovered);
    isCovered ||= screen?.covers ?? false;
  }
}

/** Sets whether the screen hides everything below it. */
function setCovers(routeKey: string, covers: boolean): void {
  const screen = screens.get(routeKey);
  if (!screen || screen.covers === covers) return;
  screen.covers = covers;
  hideCoveredScreens(screen.stack);
}

type CoversScreens = { routeKey: string; isOpen: boolean; pull: SharedValue<number> };

/** For a screen without its own card. It covers those below while it is open and not pulled down. */
export function useCoversScreens({ routeKey, isOpen, pull }: CoversScreens): void {
  useAnimatedReaction(
    () => isOpen && pull.get() === 0,
    (covers) => setCovers(routeKey, covers),
  );
}

/** A card that fills the window covers the screens below it, except while it is moving. */
function useCardCoversScreens(routeKey: string, stack: Stack, isFilling: boolean): void {
  useEffect(() => {
    if (!isFilling) return undefined;
    const uncover = () => setCovers(routeKey, false);
    const listeners = [
      stack.addListener('transitionStart', uncover),
      stack.addListener('gestureStart', uncover),
      stack.addListener('transitionEnd', ({ data }) => setCovers(routeKey, !data.closing)),
    ];
    return () => listeners.forEach((remove) => remove());
  }, [routeKey, stack, isFilling]);
}

let lastPress: Event | undefined;

/** The browser's back button closes the screen, unless something on the screen handles it. */
function useBrowserBack(stack: Stack): void {
  useEffect(
    () =>
      stack.addListener('beforeRemove', (removal) => {
        const press = window.event;
        // Handling the press may close the screen, at once or a moment later. Nothing must be asked about that again.
        if (press?.type !== 'popstate' || press === lastPress) return;
        lastPress = press;
        if (pressBack()) removal.preventDefault();
      }),
    [stack],
  );
}

type ScreenLayout = {
  route: { key: string };
  navigation: Stack;
  options: StackNavigationOptions;
  children: ReactElement;
};

/**
 * Covered screens remain in the page. This keeps the focus and screen readers out of them, and saves the browser
 * from repainting them whenever something above changes.
 */
function CoverableScreen({ route: { key }, navigation, options, children }: ScreenLayout) {
  useBrowserBack(navigation);
  const isFocused = useIsFocused();
  const card = useContext(CardAnimationContext);
  const view = useRef<View>(null);
  /** Only set for people who use the keyboard. They continue there when the screen is uncovered. */
  const leftAt = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    screens.set(key, { view, stack: navigation, covers: false });
    return () => {
      screens.delete(key);
      hideCoveredScreens(navigation);
    };
  }, [key, navigation]);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (!isFocused) leftAt.current = element.querySelector(':focus-visible:not(input, textarea)');
    element.inert = !isFocused;
    hideCoveredScreens(navigation);
    if (isFocused) leftAt.current?.focus({ preventScroll: true });
  }, [isFocused, navigation]);
  useLayoutEffect(() => {
    const { style } = view.current as unknown as HTMLElement;
    style.display = ''; // live reload runs this again
    // Exit animations would otherwise play on the screen below, but elements that aren't displayed have none.
    return () => void (style.display = 'none');
  }, []);
  useCardCoversScreens(
    key,
    navigation,
    options.cardStyle === fillingCard && options.presentation !== 'transparentModal',
  );
  return (
    <View ref={view} style={{ flex: 1 }}>
      {children}
      {/* An opening that nothing shows would never finish, as when a screen without an animation covers this one. */}
      {card && <Animated.View style={{ position: 'absolute', opacity: card.current.progress }} />}
    </View>
  );
}

export const layOutScreen = (props: ScreenLayout) => <CoverableScreen {...props} />;
