import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { keyboardEventMap, KeyboardWrapper } from '@libs/keyboard';
import { KeyboardEvents } from '@platform/keyboard';

export type AboveKeyboardProps = {
  /** How the chat makes room for the keyboard. "auto" chooses what suits the phone. */
  keyboardBehavior?: 'auto' | 'padding' | 'height';
  /** The space to keep free above the keyboard, in points. */
  keyboardVerticalOffset?: number;
};

const suitable = Platform.OS === 'ios' ? 'padding' : 'height';

/** Keeps the whole chat visible while the customer types. */
export function AboveKeyboard({
  keyboardBehavior = 'auto',
  keyboardVerticalOffset = 0,
  children,
}: AboveKeyboardProps & { children: ReactNode }) {
  const { area, distance } = useTopInWindow();
  return (
    <View ref={area} style={styles.filling}>
      <KeyboardWrapper
        behavior={keyboardBehavior === 'auto' ? suitable : keyboardBehavior}
        keyboardVerticalOffset={keyboardVerticalOffset + distance}
        style={styles.filling}
      >
        {children}
      </KeyboardWrapper>
    </View>
  );
}

/**
 * `KeyboardWrapper` only knows its position within its parent, so it also needs the parent's position. That is
 * measured when the keyboard opens, because the screen has stopped moving by then.
 */
function useTopInWindow() {
  const area = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  useEffect(() => {
    const measure = () => area.current?.measureInWindow((_x, y) => setDistance(y));
    const listener = KeyboardEvents.addListener(keyboardEventMap.appearing, measure);
    return () => listener.remove();
  }, []);
  return { area, distance };
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
