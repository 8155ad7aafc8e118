import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardShown } from './useKeyboardShown';

/** Content that the chat's screen adds between the messages and the input. */
export type BottomSlot = ReactNode | ((keyboard: { keyboardVisible: boolean }) => ReactNode);

export function BottomSlotContainer({ children }: { children?: BottomSlot }) {
  const keyboardVisible = useKeyboardShown();
  if (!children) return null;
  return (
    <View style={styles.slot}>
      {typeof children === 'function' ? children({ keyboardVisible }) : children}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    // The first to give way if a long text and photos leave no room above the keyboard of a small phone.
    flexShrink: 1000,
    overflow: 'hidden',
  },
});
