import { Fragment, type ReactNode, useEffect } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBarStyle } from '../animation/useStatusBarStyle';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { designs } from './designs';
import { destroyToast, hideToast, type ToastDesign } from './toastApi';
import { ToastText } from './ToastText';
import { slideTime, useToastMovement } from './useToastMovement';

export const TOAST_ZINDEX = 100;

type ToastProps = {
  /** Changes when another toast takes the place of this one. */
  number?: number;
  visible: boolean;
  permanent?: boolean;
  design?: ToastDesign;
  duration?: number;
  children: ReactNode;
};

function HideAfter({ ms }: { ms: number }): null {
  useEffect(() => {
    const timer = setTimeout(hideToast, ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return null;
}

/** A banner that slides down on top of every screen. */
export function Toast({
  number,
  visible,
  permanent = false,
  design = 'default',
  duration = 3000,
  children,
}: ToastProps) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { top: statusBarHeight } = useSafeAreaInsets();
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(destroyToast, slideTime);
    return () => clearTimeout(timer);
  }, [visible]);

  const { background, barStyle } = designs[design];
  const backgroundColor = colors[background];
  useStatusBarStyle({ barStyle, backgroundColor, animated: true }, visible);
  const { onLayout, swipe, place } = useToastMovement(visible, statusBarHeight);
  const paddingTop = Math.max(statusBarHeight + spaces[2], spaces[6]); // browsers have no status bar
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        testID="Toast"
        role="alert"
        aria-live="polite"
        onLayout={onLayout}
        style={[styles.toast, { backgroundColor, paddingTop }, place]}
      >
        {/* Each toast has its own content and gets its full duration, though the banner stays. */}
        <Fragment key={number}>
          {typeof children === 'string' ? <ToastText design={design}>{children}</ToastText> : children}
          {visible && !permanent && <HideAfter ms={duration} />}
        </Fragment>
      </Animated.View>
    </GestureDetector>
  );
}

const sheet = createStyleSheet(({ theme: { radii, shadows, spaces } }) => ({
  toast: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: TOAST_ZINDEX,
    padding: spaces[6],
    borderBottomLeftRadius: radii.xl,
    borderBottomRightRadius: radii.xl,
    ...shadows.cardL,
  },
}));
