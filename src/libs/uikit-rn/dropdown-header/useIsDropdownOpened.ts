import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Converts the shared value into React state. */
export function useIsDropdownOpened(dropdownIsOpened: SharedValue<boolean> | undefined): boolean {
  const [isOpened, setIsOpened] = useState(() => dropdownIsOpened?.get() ?? false);
  useAnimatedReaction(
    () => dropdownIsOpened?.get() ?? false,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsOpened, now);
    },
  );
  return isOpened;
}
