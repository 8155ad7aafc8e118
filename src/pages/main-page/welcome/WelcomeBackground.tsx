import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@libs/uikit-rn';
import { useMainScreenContext } from '../MainScreenContext';

/** Behind the list, which stands on another colour while it has the welcome block in it. */
export function WelcomeBackground() {
  const { g100, g200 } = useTheme().colors; // not the whole palette, which would be copied to the UI thread
  const isWelcomeBlockExists = useMainScreenContext((values) => values.isWelcomeBlockExists);
  // The block itself is drawn a moment later, and the colour must not change then.
  useState(() => isWelcomeBlockExists.set(true));
  const background = useAnimatedStyle(() => ({
    backgroundColor: isWelcomeBlockExists.get() ? g200 : g100,
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, background]} />;
}
