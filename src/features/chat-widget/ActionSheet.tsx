import type { ComponentType, ReactNode } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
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
  /** The beginning of the name of the sheet's screen. */
  name: string;
  /** What the actions are about, for screen readers. */
  label: string;
  actions: readonly Action[];
  /** Gets what opens the sheet. */
  children: (open: () => void) => ReactNode;
};

/** A sheet of the chat that offers a few things to do. */
export function ActionSheet({ name, label, actions, children }: ActionSheetProps) {
  const sheet = useOwnSheet(name);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {children(sheet.open)}
      <ScreenPortal name={sheet.name} options={bottomSheetOptions}>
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
    </>
  );
}

const { spaces } = TOKENS;
const margin = spaces[5];
const styles = StyleSheet.create({
  row: { paddingVertical: spaces[1], paddingHorizontal: spaces[7] },
});
