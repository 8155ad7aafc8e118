import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { useSegmentedControls } from './segments';

export function SegmentedControl({ children, index }: { children?: ReactNode; index: number }) {
  const styles = useStyleSheet(sheet);
  const { onPress, selectedIndex } = useSegmentedControls();
  return (
    <Pressable
      role="radio"
      aria-checked={index === selectedIndex}
      style={styles.segment}
      onPress={() => onPress(index)}
    >
      {children}
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spaces[1] },
}));
