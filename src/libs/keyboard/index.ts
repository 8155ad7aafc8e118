export { keyboardEventMap, useKeyboard, withKeyboardAnimation } from './keyboard';
export { KeyboardWrapper } from './KeyboardWrapper';
