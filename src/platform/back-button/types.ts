/**
 * Calls `handle` for each press, newest listener first, until one returns true. If none does, the screen closes.
 * Returns a function that removes the listener.
 */
export type OnBackPress = (handle: () => boolean) => () => void;
