import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';

type RateStarsTapGestureHandlerProps = ViewProps & { disabled?: boolean; onPress: () => void };

/** Makes a star pressable. A disabled one is a plain view, which is cheaper in long lists. */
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
      <View
        accessible
        // The gesture supports touch and keyboard, but not screen readers.
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={press}
        {...props}
      />
    </GestureDetector>
  );
}
