import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { useThrottledCallback } from '@core/hooks';
import { createStyleSheet, TextRow, useStyleSheet } from '@libs/uikit-rn';

type FilePickerItemProps = { children: string; trailing: ReactNode; onPress: () => void };

export function FilePickerItem({ children, trailing, onPress }: FilePickerItemProps) {
  const styles = useStyleSheet(sheet);
  // A double tap would open the system's picker twice.
  const pressOnce = useThrottledCallback(onPress, 300);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.item} onPress={pressOnce}>
      <TextRow trailing={trailing}>{children}</TextRow>
    </TouchableOpacity>
  );
}

const sheet = createStyleSheet(({ theme }) => ({
  item: { paddingVertical: 6, paddingHorizontal: theme.spaces[7] },
}));
