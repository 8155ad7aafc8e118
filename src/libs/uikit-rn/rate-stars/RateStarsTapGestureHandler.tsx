import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';

type RateStarsTapGestureHandlerProps = ViewProps & { disabled?: boolean; onPress: () => void };

/** Makes a star pressable. A disabled one is a plain view, which costs less in long lists. */
export function RateStarsTapGestureHandler({ disabled, onPress, ...props }: RateStarsTapGestureHandlerProps) {
  return disabled ? <View {...props} /> : <TapTarget onPress={onPress} {...props} />;
}

function TapTarget({ onPress, ...props }: RateStarsTapGestureHandlerProps) {
  const press = usePersistCallback(onPress);
  const tap = Gesture.Tap().onEnd((_event, isRecognised) => {
    if (isRecognised) scheduleOnRN(press);
  });
  return (
    <GestureDetector gesture={tap} touchAction="manipulation">
      <View accessible {...withoutTouch(press)} {...props} />
    </GestureDetector>
  );
}

/** The gesture only handles touches. This is for screen readers and keyboards. */
const withoutTouch = (press: () => void) => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
  tabIndex: 0 as const,
  onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault(); // the space key scrolls
    press();
  },
});
