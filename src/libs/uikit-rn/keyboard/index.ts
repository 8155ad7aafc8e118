// For screens with fields. Not in the kit's index, so that only they load it.
export { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
export { KeyboardBar, keyboardBarHeight } from './KeyboardBar';
export { StickyKeyboardBar } from '../sticky-keyboard-bar/StickyKeyboardBar';
export { TELEGRAM_ANDROID_TIMING_CONFIG, useSmoothKeyboardHandler } from './useSmoothKeyboardHandler';
