import { useWindowDimensions } from 'react-native';

/** "s" is for small screens. */
export type ScreenBreakpoint = 's' | 'm';

/** The minimum width for each breakpoint. */
export const breakpoints = { s: 0, m: 375 };

export const getScreenBreakpoint = (width: number): ScreenBreakpoint => (width < breakpoints.m ? 's' : 'm');

export const useScreenBreakpoint = (): ScreenBreakpoint => getScreenBreakpoint(useWindowDimensions().width);
