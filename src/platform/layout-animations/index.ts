/**
 * Prepares Reanimated for all layout animations, which takes as long as drawing several cards. Otherwise, the first
 * component that has one does this while the customer waits for it.
 */
export function prepareLayoutAnimations(): void {
  require('react-native-reanimated/src/layoutReanimation');
  require('react-native-reanimated/src/layoutReanimation/animationsManager');
}
