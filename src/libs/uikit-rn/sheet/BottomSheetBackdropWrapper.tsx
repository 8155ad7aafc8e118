import { BottomSheetBackdrop, type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { createContext, useContext, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStyleSheet, useStyleSheet } from '../theme';

/** `BottomSheetWrapper` provides this to its backdrop. */
export const BackdropContext = createContext({ disappearsOnIndex: -1, close: () => {} });

/** In milliseconds. The second tap of a double tap that opened the sheet must not close it again. */
const OPENED_AFTER = 50;

export function BottomSheetBackdropWrapper({ animatedIndex, style, ...props }: BottomSheetBackdropProps) {
  const styles = useStyleSheet(sheet);
  const { disappearsOnIndex, close } = useContext(BackdropContext);
  const { collapse } = useBottomSheet();
  const [isOpened, setIsOpened] = useState(false);
  const setIsOpenedSoon = (isOpen: boolean) => {
    setTimeout(() => setIsOpened(isOpen), OPENED_AFTER);
  };
  useAnimatedReaction(
    () => {
      const index = animatedIndex.get();
      // While closing, it still counts as open. Otherwise, the second tap of a double tap would reopen it.
      return index >= 0 || (index <= -1 ? false : null);
    },
    (isOpen, before) => {
      if (isOpen !== null && isOpen !== before) scheduleOnRN(setIsOpenedSoon, isOpen);
    },
  );
  return (
    <BottomSheetBackdrop
      animatedIndex={animatedIndex}
      disappearsOnIndex={disappearsOnIndex}
      appearsOnIndex={0}
      pressBehavior="none"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
      style={[style, styles.night]}
    >
      <Pressable
        role="button"
        aria-label="Закрыть"
        style={StyleSheet.absoluteFill}
        onPress={() => (isOpened ? close() : collapse())}
      />
    </BottomSheetBackdrop>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({ night: { backgroundColor: colors.tempDark } }));
