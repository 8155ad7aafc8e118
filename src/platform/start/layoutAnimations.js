// Stands in for two files of Reanimated (see metro.config.cjs). They prepare layout animations with the first animated
// component of all; this waits until the phone is idle, or for the first one that has such an animation.
import { updateLayoutAnimations as update } from 'react-native-reanimated/src/UpdateLayoutAnimations';
import { whenIdle } from '../idle';

const prepare = () => void require('react-native-reanimated/src/layoutReanimation/animationsManager');
whenIdle(prepare);

export function updateLayoutAnimations(...change) {
  prepare();
  update(...change);
}
