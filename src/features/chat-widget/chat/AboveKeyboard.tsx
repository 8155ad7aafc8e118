import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { keyboardEventMap, KeyboardWrapper } from '@libs/keyboard';
import { KeyboardEvents } from '@platform/keyboard';

export type AboveKeyboardProps = {
  /** How the chat gives way to the keyboard. "auto" is what suits the phone. */
  keyboardBehavior?: 'auto' | 'padding' | 'height';
  /** What stays free above the keyboard, in points. */
  keyboardVerticalOffset?: number;
};

const suitable = Platform.OS === 'ios' ? 'padding' : 'height';

/** Keeps all of a chat to be seen while its customer types. */
export function AboveKeyboard({
  keyboardBehavior = 'auto',
  keyboardVerticalOffset = 0,
  children,
}: AboveKeyboardProps & { children: ReactNode }) {
  const top = useTopInWindow();
  return (
    <View ref={top.area} style={styles.filling}>
      <KeyboardWrapper
        behavior={keyboardBehavior === 'auto' ? suitable : keyboardBehavior}
        keyboardVerticalOffset={keyboardVerticalOffset + top.distance}
        style={styles.filling}
      >
        {children}
      </KeyboardWrapper>
    </View>
  );
}

/**
 * `KeyboardWrapper` only knows where it is in its parent, so it needs the parent's place. That is measured when the keyboard
 * comes: the screen has stopped moving by then.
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
