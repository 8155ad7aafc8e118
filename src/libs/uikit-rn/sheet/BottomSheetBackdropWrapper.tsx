import { BottomSheetBackdrop, type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { createContext, useContext, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStyleSheet, useStyleSheet } from '../theme';

/** `BottomSheetWrapper` provides it to its backdrop. */
export const BackdropContext = createContext({ disappearsOnIndex: -1, close: () => {} });

/** Milliseconds until a tap may close the sheet. It must not be the second one of a double tap that opened it. */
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
      // On its way out it still counts as opened, or the second tap of a double tap would bring it back.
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
