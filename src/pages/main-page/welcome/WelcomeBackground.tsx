import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@libs/uikit-rn';
import { useMainScreenContext } from '../MainScreenContext';

/** Behind the list, which stands on another colour while it has the welcome block in it. */
export function WelcomeBackground() {
  const { g100, g200 } = useTheme().colors; // not the whole palette, which would be copied to the UI thread
  const isWelcomeBlockExists = useMainScreenContext((values) => values.isWelcomeBlockExists);
  const background = useAnimatedStyle(() => ({
    backgroundColor: isWelcomeBlockExists.get() ? g200 : g100,
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, background]} />;
}
