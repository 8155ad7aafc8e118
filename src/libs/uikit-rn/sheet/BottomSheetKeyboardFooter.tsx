import {
  BottomSheetFooter,
  type BottomSheetFooterProps,
  KEYBOARD_STATUS,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { type ReactNode, useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type BottomSheetKeyboardFooterProps = BottomSheetFooterProps & { children?: ReactNode };

/** A sheet's footer that is hidden while the keyboard is open. */
export function BottomSheetKeyboardFooter(props: BottomSheetKeyboardFooterProps) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const [isShown, setIsShown] = useState(true);
  useAnimatedReaction(
    () => animatedKeyboardState.get().status !== KEYBOARD_STATUS.SHOWN,
    (isKeyboardAway, before) => {
      if (isKeyboardAway !== before) scheduleOnRN(setIsShown, isKeyboardAway);
    },
  );
  return isShown && <BottomSheetFooter {...props} />;
}
