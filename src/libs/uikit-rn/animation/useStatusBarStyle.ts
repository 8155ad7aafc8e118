import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { StatusBarStyle } from './statusBarStyle';

/** Styles the status bar while the component is mounted and `active`. */
export function useStatusBarStyle(
  { barStyle, backgroundColor, animated }: StatusBarStyle,
  active = true,
): void {
  useEffect(() => {
    if (!active) return;
    const entry = StatusBar.pushStackEntry({ barStyle, backgroundColor, animated });
    return () => StatusBar.popStackEntry(entry);
  }, [active, barStyle, backgroundColor, animated]);
}
