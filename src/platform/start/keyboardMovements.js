// Stands in for what tells animations how the keyboard moves (see metro.config.cjs). Theirs copies the listeners to the UI
// thread before the first screen is drawn; no keyboard comes that early.
import {
  useAnimatedKeyboardHandler as useMovements,
  useFocusedInputLayoutHandler as usePlaces,
} from 'react-native-keyboard-controller/src/reanimated.native';
import { useHasBeenIdle } from '../idle';

const later = (useListener) =>
  function useLateListener(...given) {
    const listener = useListener(...given);
    return useHasBeenIdle() ? listener : undefined;
  };

export const useAnimatedKeyboardHandler = later(useMovements);
export const useFocusedInputLayoutHandler = later(usePlaces);
