import { useEffect, useState } from 'react';
import {
  InputAccessoryView,
  Keyboard,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { KeyboardEvents } from '@platform/keyboard';
import { KeyboardBar, keyboardBarHeight, type KeyboardBarProps } from '../keyboard/KeyboardBar';

const ride = { duration: 250, easing: Easing.out(Easing.cubic) };
const outOfView = -keyboardBarHeight;

type StickyKeyboardBarProps = Omit<KeyboardBarProps, 'style'> & {
  /** Called when "Готово" is pressed. By default, closes the keyboard. */
  onSubmitingEnd?: () => void;
  /** Called when the keyboard starts to hide. */
  onKeyboardDidHide?: () => void;
  /**
   * On iOS, the system then shows the bar for the field with this ID, or the first one if there are several. Number
   * fields without the ID can use the system's own bar, with `inputAccessoryViewButtonLabel`.
   */
  inputAccessoryViewID?: string;
  /**
   * The height of the buttons below. It has no effect, because the keyboard covers them and the bar is above it.
   */
  offsetBottom?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
};

/** A bar that moves with the keyboard. Put it last on the screen, next to the scroll view. */
export function StickyKeyboardBar({
  onSubmitingEnd = Keyboard.dismiss,
  onKeyboardDidHide,
  inputAccessoryViewID,
  offsetBottom: _offsetBottom,
  style,
  ...bar
}: StickyKeyboardBarProps) {
  const { width } = useWindowDimensions();
  const barBottom = useSharedValue(outOfView);
  // Without a keyboard the bar is never needed, and must not be reachable with the Tab key.
  const [isNeeded, setIsNeeded] = useState(false);
  const isLaidBySystem = Platform.OS === 'ios' && inputAccessoryViewID !== undefined;
  const tellHidden = usePersistCallback(() => onKeyboardDidHide?.());

  useEffect(() => {
    if (isLaidBySystem) return undefined;
    const subscriptions = [
      // This height is measured from the bottom of the screen, so it includes the system's bar.
      KeyboardEvents.addListener('keyboardWillShow', ({ height }) => {
        setIsNeeded(true);
        barBottom.set(withTiming(height, ride));
      }),
      KeyboardEvents.addListener('keyboardWillHide', () => {
        barBottom.set(withTiming(outOfView, ride));
        tellHidden();
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isLaidBySystem, barBottom, tellHidden]);

  const handleSubmitingEnd = () => {
    onSubmitingEnd();
    barBottom.set(0);
  };
  const riding = useAnimatedStyle(() => ({
    bottom: barBottom.get(),
  }));
  const keyboardBar = <KeyboardBar {...bar} onSubmitingEnd={handleSubmitingEnd} />;

  if (isLaidBySystem)
    return <InputAccessoryView nativeID={inputAccessoryViewID}>{keyboardBar}</InputAccessoryView>;
  return (
    <Animated.View style={[styles.bar, { width }, riding, style]}>{isNeeded && keyboardBar}</Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute' } });
