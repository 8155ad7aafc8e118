import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView, KeyboardEvents } from '@platform/keyboard';
import { keyboardEventMap } from './keyboard';

/** Keeps its content visible above the keyboard, wherever on the screen it is. */
export function KeyboardWrapper({
  keyboardVerticalOffset = 0,
  style,
  ...props
}: ComponentProps<typeof KeyboardAvoidingView>) {
  const { area, distance } = useTopInWindow();
  return (
    <View ref={area} style={styles.filling}>
      <KeyboardAvoidingView
        {...props}
        keyboardVerticalOffset={keyboardVerticalOffset + distance}
        style={[styles.filling, style]}
      />
    </View>
  );
}

/**
 * `KeyboardAvoidingView` only knows its position within its parent, so it also needs the parent's position. That is
 * measured when the keyboard opens. On an iPhone, a new screen may still count as below the window then, where nothing
 * would be left above the keyboard.
 */
function useTopInWindow() {
  const area = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  useEffect(() => {
    const measure = () =>
      area.current?.measureInWindow((_x, y, _width, height) =>
        setDistance(Math.min(y, Dimensions.get('screen').height - height)),
      );
    const listener = KeyboardEvents.addListener(keyboardEventMap.appearing, measure);
    return () => listener.remove();
  }, []);
  return { area, distance };
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
