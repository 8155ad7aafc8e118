// Stands in for two files of Reanimated (see metro.config.cjs). They prepare layout animations with the first animated
// component of all; this waits for the first one that has such an animation.
import { updateLayoutAnimations as update } from 'react-native-reanimated/src/UpdateLayoutAnimations';

export function updateLayoutAnimations(...change) {
  require('react-native-reanimated/src/layoutReanimation/animationsManager');
  update(...change);
}
