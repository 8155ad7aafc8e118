// Replaces the list of views that the keyboard's package offers (see metro.config.cjs). The original loads all of
// them with the first one, including a toolbar and a chat that the app doesn't have.
export { default as KeyboardAvoidingView } from 'react-native-keyboard-controller/src/components/KeyboardAvoidingView';
export { default as KeyboardAwareScrollView } from 'react-native-keyboard-controller/src/components/KeyboardAwareScrollView';
