import type { StatusBarStyle } from './statusBarStyle';

/** Browsers have no status bar that a page could style. */
export function useStatusBarStyle(_style: StatusBarStyle, _active?: boolean): void {}
