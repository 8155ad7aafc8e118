import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@libs/uikit-rn';
import { useMainScreenContext } from '../MainScreenContext';

/** The list's background. It has a different colour while the list contains the welcome block. */
export function WelcomeBackground() {
  const { g100, g200 } = useTheme().colors; // not the whole palette, which would be copied to the UI thread
  const isWelcomeBlockExists = useMainScreenContext((values) => values.isWelcomeBlockExists);
  // The block itself is drawn slightly later, and the colour must not change then.
  useState(() => isWelcomeBlockExists.set(true));
  const background = useAnimatedStyle(() => ({
    backgroundColor: isWelcomeBlockExists.get() ? g200 : g100,
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, background]} />;
}
