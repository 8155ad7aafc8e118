import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';

/** The part of a page above its buttons. */
export function ScrollBody({ children }: PropsWithChildren) {
  const styles = useStyleSheet(sheet);
  return (
    <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  scroller: { flex: 1 },
  content: { paddingHorizontal: spaces[6], paddingBottom: spaces[5] },
}));
