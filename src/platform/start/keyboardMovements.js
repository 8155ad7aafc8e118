// Replaces the module that lets animations follow the keyboard (see metro.config.cjs). The original copies its
// listeners to the UI thread before the first screen is drawn, but the keyboard never opens that early.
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
