import { type ComponentType, type ReactNode, useState } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import {
  bottomSheetOptions,
  ScreenPortal,
  SheetScreen,
  useOwnSheet,
  useSafeAreaInsets,
} from '@libs/navigation';
import { TextRow, TOKENS } from '@libs/uikit-rn';

type Action = {
  title: string;
  Icon: ComponentType<{ color: ColorValue }>;
  onPress: (close: () => void) => void;
};
type ActionSheetProps = {
  /** The prefix of the sheet's screen name. */
  name: string;
  /** Describes the actions for screen readers. */
  label: string;
  actions: readonly Action[];
  /** Receives a function that opens the sheet. */
  children: (open: () => void) => ReactNode;
};

/** A sheet in the chat with a few actions to choose from. It is only declared when it is first opened. */
export function ActionSheet({ name, label, actions, children }: ActionSheetProps) {
  const sheet = useOwnSheet(name);
  const { bottom } = useSafeAreaInsets();
  const [isDeclared, setIsDeclared] = useState(false);
  // The rows of a list keep the first function they get.
  const open = usePersistCallback(() => (isDeclared ? sheet.open() : setIsDeclared(true)));
  return (
    <>
      {children(open)}
      {isDeclared && (
        <ScreenPortal name={sheet.name} options={bottomSheetOptions} onAdded={sheet.open}>
          {() => (
            <SheetScreen label={label} contentStyle={{ paddingBottom: margin + Math.max(bottom, margin) }}>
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
      )}
    </>
  );
}

const { spaces } = TOKENS;
const margin = spaces[5];
const styles = StyleSheet.create({
  row: { paddingVertical: spaces[1], paddingHorizontal: spaces[7] },
});
