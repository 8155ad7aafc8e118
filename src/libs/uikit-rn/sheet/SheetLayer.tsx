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
 * Where the system asks for less motion, a sheet does not slide, but its layer fades. So what closes a sheet does it in
 * `then` of `fadeOut`, which runs once nothing is seen of it. Everywhere else these change nothing.
 */
export function useSheetFade() {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(isStill ? 0 : 1);
  const fadeIn = () => {
    'worklet';
    opacity.set(withTiming(1, fade));
  };
  const fadeOut = (then: () => void) => {
    'worklet';
    if (isStill) opacity.set(withTiming(0, fade, then));
    else then();
  };
  return { opacity, fadeIn, fadeOut };
}

/** A browser's keyboard rests on the layer when it opens: nothing to be outlined. */
const browserFocus = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : undefined;

type SheetLayerProps = {
  isOpen: boolean;
  /** The system's way back, and Escape. False: it is not for the sheet. */
  onBack: () => boolean;
  opacity: SharedValue<number>;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds a sheet and its backdrop. While it is open, nothing behind it can be reached. */
export function SheetLayer({ isOpen, onBack, opacity, style, ...props }: SheetLayerProps) {
  const view = useRef<View>(null);
  useDialog(view, { isOpen, onBack });
  useEffect(() => {
    if (isOpen) opacity.set(withTiming(1, fade));
  }, [isOpen, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      {...props}
      ref={view}
      role={isOpen ? 'dialog' : undefined}
      aria-modal={isOpen}
      onAccessibilityEscape={onBack}
      tabIndex={-1}
      style={[browserFocus, style, fading]}
    />
  );
}
