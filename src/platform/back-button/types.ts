/**
 * Asks `handle` about each press, the latest listener first, until one returns true. Otherwise the screen closes. Returns
 * what ends the listening.
 */
export type OnBackPress = (handle: () => boolean) => () => void;
