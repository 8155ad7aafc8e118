import type { StatusBarStyle } from './statusBarStyle';

/** A browser's bar is its own. */
export function useStatusBarStyle(_style: StatusBarStyle, _active?: boolean): void {}
