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
 * On phones set to reduce motion, sheets fade instead of sliding. Close a sheet in the `then` callback of
 * `fadeOut`, which runs when the sheet is invisible. On other phones nothing fades, and `then` runs immediately.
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

/** For dialogs, which are focused when they open. Browsers would draw an outline around them. */
export const browserFocus = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : undefined;

type SheetLayerProps = {
  /** The name for screen readers if the sheet has no heading. */
  label?: string;
  isOpen: boolean;
  /** Called by whatever goes back: a button, a gesture or Escape. Returns false if the sheet doesn't handle it. */
  onBack: () => boolean | void;
  opacity: SharedValue<number>;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Contains a sheet and its backdrop. While it is open, nothing behind it can be reached. */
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
      // Android would read a layer with a name as a single element, without its content.
      aria-label={Platform.OS === 'web' ? label : undefined}
      tabIndex={-1}
      style={[browserFocus, style, fading]}
    />
  );
}
