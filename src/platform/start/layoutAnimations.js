// Replaces two files of Reanimated (see metro.config.cjs). The originals prepare layout animations with the first
// animated component; this waits until a component needs one, or until `prepareLayoutAnimations` is called.
import { updateLayoutAnimations as update } from 'react-native-reanimated/src/UpdateLayoutAnimations';
import { prepareLayoutAnimations } from '../layout-animations';

export function updateLayoutAnimations(...change) {
  prepareLayoutAnimations();
  update(...change);
}
