import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, type StyleProp, type View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { fade } from '../animation/motion';
import { useDialog } from './useDialog';

/**
 * On phones that are set to reduce motion, sheets fade instead of sliding. So close a sheet in `then` of `fadeOut`,
 * which runs when it has become invisible. On other phones nothing fades, and `then` runs at once.
 */
export function useSheetFade() {
  const reducesMotion = useReducedMotion();
  const opacity = useSharedValue(reducesMotion ? 0 : 1);
  const fadeIn = () => {
    'worklet';
    opacity.set(withTiming(1, fade));
  };
  const fadeOut = (then: () => void) => {
    'worklet';
    if (reducesMotion) opacity.set(withTiming(0, fade, then));
    else then();
  };
  return { opacity, fadeIn, fadeOut };
}

/** The layer gets the focus when it opens. Browsers would draw an outline around it. */
const browserFocus = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : undefined;

type SheetLayerProps = {
  /** What screen readers call a sheet without a heading. */
  label?: string;
  isOpen: boolean;
  /** Called by the system's back button and by Escape. Returns false if the sheet does not use it. */
  onBack: () => boolean | void;
  opacity: SharedValue<number>;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds a sheet and its backdrop. While it is open, nothing behind it can be reached. */
export function SheetLayer({ label, isOpen, onBack, opacity, style, ...props }: SheetLayerProps) {
  const view = useRef<View>(null);
  const isCovered = useDialog(view, { isOpen, onBack });
  useEffect(() => {
    if (isOpen) opacity.set(withTiming(1, fade));
  }, [isOpen, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      {...props}
      ref={view}
      role={isOpen ? 'dialog' : undefined}
      aria-modal={isOpen && !isCovered}
      // Android would read a layer that has a name as one element, without what is in it.
      aria-label={Platform.OS === 'web' ? label : undefined}
      onAccessibilityEscape={onBack}
      tabIndex={-1}
      style={[browserFocus, style, fading]}
    />
  );
}
