import { useNavigation } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { type ColorValue, Keyboard, StyleSheet } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import { bottomSheetOptions, type Navigation, ScreenPortal, SheetScreen } from '@libs/navigation';
import { TextRow, TOKENS } from '@libs/uikit-rn';

type Action = {
  title: string;
  Icon: ComponentType<{ color: ColorValue }>;
  onPress: (close: () => void) => void;
};
type ActionSheetProps = {
  /** The beginning of the name of the sheet's screen. */
  name: string;
  actions: readonly Action[];
  /** Gets what opens the sheet. */
  children: (open: () => void) => ReactNode;
};

/** A sheet of the chat that offers a few things to do. */
export function ActionSheet({ name, actions, children }: ActionSheetProps) {
  const navigation = useNavigation<Navigation>();
  const screen = useTimeStampedName(name);
  const open = () => {
    Keyboard.dismiss();
    navigation.navigate(screen);
  };
  return (
    <>
      {children(open)}
      <ScreenPortal name={screen} options={bottomSheetOptions}>
        {() => (
          <SheetScreen contentStyle={styles.rows}>
            {(close) =>
              actions.map(({ title, Icon, onPress }) => (
                <TextRow
                  key={title}
                  style={styles.row}
                  trailing={<Icon color={TOKENS.colors.g450} />}
                  onPress={() => onPress(close)}
                >
                  {title}
                </TextRow>
              ))
            }
          </SheetScreen>
        )}
      </ScreenPortal>
    </>
  );
}

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  rows: { paddingBottom: spaces[9] },
  row: { paddingVertical: spaces[1], paddingHorizontal: spaces[7] },
});
