import type { ReactNode } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  ReduceMotion,
  SlideInRight,
  SlideOutLeft,
  useAnimatedStyle,
  useReducedMotion,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMount } from '@core/hooks';
import { useKeyboard } from '@libs/keyboard';
import { createStyleSheet, getBottomBarBottomPadding, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';

const slideTime = 500;
/** The cubic ease-out curve as numbers, because browsers don't support Reanimated's name for it. */
const easing = Easing.bezier(0.33, 1, 0.68, 1);
const fadeTime = 150;

const slidingOut = SlideOutLeft.duration(slideTime).easing(easing);
const fadingOut = FadeOut.duration(fadeTime).reduceMotion(ReduceMotion.Never);

const entrance = (reducesMotion: boolean) =>
  reducesMotion
    ? FadeIn.delay(fadeTime).duration(fadeTime).reduceMotion(ReduceMotion.Never)
    : SlideInRight.duration(slideTime).easing(easing);

type Props = {
  /** The first step doesn't slide in, because it appears with its screen. */
  isFirst?: boolean;
  /** Called when the step has stopped moving. */
  onEntered?: () => void;
  /** The step's button. If the keyboard leaves little space, it stays visible while the rest scrolls. */
  footer?: ReactNode;
  children: ReactNode;
};

/** One step of the sign-in. It slides out when the next one arrives. */
export function StepScreen({ isFirst = false, onEntered, footer, children }: Props) {
  const styles = useStyleSheet(sheet);
  const reducesMotion = useReducedMotion();
  useMount(() => () => Keyboard.dismiss());
  const entering = entrance(reducesMotion).withCallback(() => {
    'worklet';
    if (onEntered) scheduleOnRN(onEntered);
  });
  return (
    <Animated.View
      entering={isFirst ? undefined : entering}
      exiting={reducesMotion ? fadingOut : slidingOut}
      style={styles.step}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer && <StepFooter>{footer}</StepFooter>}
    </Animated.View>
  );
}

/** The bottom of a step's screen. An open keyboard covers the system's bar, so no space is needed for it then. */
function StepFooter({ children }: { children: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const { bottom, additionalBottom } = useWindowInsets();
  const { keyboardHeight } = useKeyboard();
  const resting = getBottomBarBottomPadding(bottom);
  const aboveKeyboard = useAnimatedStyle(() => ({
    paddingBottom: Math.max(additionalBottom, resting - keyboardHeight.get()),
  }));
  return <Animated.View style={[styles.footer, aboveKeyboard]}>{children}</Animated.View>;
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  // Opaque, because when the customer goes back, the next step is drawn on top of the previous one.
  step: { flex: 1, backgroundColor: colors.g100 },
  content: { paddingBottom: spaces[4] },
  footer: { paddingHorizontal: grids.containerHorizontalContent },
}));
