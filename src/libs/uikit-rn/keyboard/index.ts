// For screens with fields. Not in the kit's index, so that only they load it.
export { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
export { KeyboardBar, keyboardBarHeight } from './KeyboardBar';
export { TELEGRAM_ANDROID_TIMING_CONFIG, useSmoothKeyboardHandler } from './useSmoothKeyboardHandler';
