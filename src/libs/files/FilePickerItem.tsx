import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { createStyleSheet, TextRow, useStyleSheet } from '@libs/uikit-rn';

type FilePickerItemProps = { children: string; trailing: ReactNode; onPress: () => void };

export function FilePickerItem({ children, trailing, onPress }: FilePickerItemProps) {
  const styles = useStyleSheet(sheet);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.item} onPress={onPress}>
      <TextRow trailing={trailing}>{children}</TextRow>
    </TouchableOpacity>
  );
}

const sheet = createStyleSheet(({ theme }) => ({
  item: { paddingVertical: 6, paddingHorizontal: theme.spaces[7] },
}));
