// Replaces two files of Reanimated (see metro.config.cjs). The originals prepare layout animations with the first
// animated component; this waits until the phone is idle, or until a component needs one.
import { updateLayoutAnimations as update } from 'react-native-reanimated/src/UpdateLayoutAnimations';
import { whenIdle } from '../idle';

const prepare = () => void require('react-native-reanimated/src/layoutReanimation/animationsManager');
whenIdle(prepare);

export function updateLayoutAnimations(...change) {
  prepare();
  update(...change);
}
