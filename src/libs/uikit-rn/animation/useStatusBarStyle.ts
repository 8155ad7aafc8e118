import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { StatusBarStyle } from './statusBarStyle';

/** Gives the status bar a look while the component is mounted and `active`. Then the former one returns. */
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
