// For screens with text fields. Not exported by the kit's index, so that only these screens load it.
export { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
export { KeyboardBar, keyboardBarHeight } from './KeyboardBar';
export { StickyKeyboardBar } from '../sticky-keyboard-bar/StickyKeyboardBar';
export { TELEGRAM_ANDROID_TIMING_CONFIG, useSmoothKeyboardHandler } from './useSmoothKeyboardHandler';
