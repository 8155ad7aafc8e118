import { type ReactNode, useEffect, useState } from 'react';
import {
  Modal,
  type ModalProps,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWayBack } from '../sheet/useWayBack';
import { createStyleSheet, useStyleSheet } from '../theme';
import { changeRgbaAlpha } from '../tokens';

const isIos = Platform.OS === 'ios';

const edge = 8;
const slideTime = 500;
const slide = {
  duration: slideTime,
  easing: isIos ? Easing.in(Easing.elastic(0.85)) : Easing.in(Easing.ease),
};

type PopupProps = Omit<ModalProps, 'visible' | 'style'> & {
  /** The popup's title for screen readers. */
  'aria-label': string;
  visible: boolean;
  /** Called when the customer taps outside the popup or presses the system's back button. */
  onClose: () => void;
  children?: ReactNode;
  /**
   * Extends the popup to the edges of the screen. In that case, `insetsBottom` must keep the content above the
   * system's bar.
   */
  fullScreen?: boolean;
  /** The space below the content. */
  insetsBottom?: number;
  style?: StyleProp<ViewStyle>;
};

/** A sheet that slides up from the bottom, on top of everything else. */
export function Popup({
  visible,
  onClose,
  children,
  fullScreen = false,
  insetsBottom = 24,
  style,
  ...modal
}: PopupProps) {
  const styles = useStyleSheet(sheet);
  // On phones set to reduce motion, the popup fades with the modal instead of sliding.
  const reducesMotion = useReducedMotion();
  const isShown = useShownUntilSlidOut(visible, reducesMotion ? 0 : slideTime);
  useWayBack({ isOpen: visible, onBack: onClose });
  const { height } = useWindowDimensions();
  const progress = useSharedValue(reducesMotion ? 1 : 0);
  useEffect(() => {
    if (!reducesMotion) progress.set(withTiming(visible ? 1 : 0, slide));
  }, [visible, reducesMotion, progress]);
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [height, 0]) }],
  }));
  // Android's navigation bar receives touches, so the popup floats above it.
  const { bottom } = useSafeAreaInsets();
  const floating = { bottom: isIos ? edge : edge + bottom };
  return (
    <Modal
      animationType="fade"
      transparent
      statusBarTranslucent
      navigationBarTranslucent // the default on newer Android versions
      visible={isShown}
      onRequestClose={onClose}
      {...modal}
    >
      <Pressable role="button" aria-label="Закрыть" style={styles.overlay} onPress={onClose} />
      <Animated.View
        onAccessibilityEscape={onClose} // the screen doesn't hear of VoiceOver's gestures in a modal
        style={[
          styles.sheet,
          { paddingBottom: insetsBottom },
          fullScreen ? styles.fullScreen : floating,
          style,
          sliding,
        ]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

/** Stays true until the popup has had time to slide out. */
function useShownUntilSlidOut(visible: boolean, time: number): boolean {
  const [isShown, setShown] = useState(visible);
  if (visible && !isShown) setShown(true);
  useEffect(() => {
    if (visible) return undefined;
    const timer = setTimeout(() => setShown(false), time);
    return () => clearTimeout(timer);
  }, [visible, time]);
  return isShown;
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: changeRgbaAlpha(colors.g500, 0.3) },
  sheet: {
    position: 'absolute',
    left: edge,
    right: edge,
    paddingTop: 32,
    paddingHorizontal: 24,
    borderRadius: radii.xxl,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
  },
  fullScreen: {
    left: 0,
    right: 0,
    bottom: 0,
    ...(!isIos && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
  },
}));
