import type { StatusBarStyle } from './statusBarStyle';

/** Pages can't style a browser's status bar. */
export function useStatusBarStyle(_style: StatusBarStyle, _active?: boolean): void {}
