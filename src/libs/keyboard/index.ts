export { keyboardEventMap, useKeyboard, withKeyboardAnimation } from './keyboard';
export { KeyboardAvoidingView as KeyboardWrapper } from '@platform/keyboard';
