// Replaces React Native's View (see metro.config.cjs), which copies its props three times to find those with
// different names in browsers. Most of the hundreds of views have none.
import { createElement, use } from 'react';
import drawView from 'react-native/Libraries/Components/View/View';
import ViewNativeComponent from 'react-native/Libraries/Components/View/ViewNativeComponent';
import TextAncestorContext from 'react-native/Libraries/Text/TextAncestorContext';
import { jsx } from 'react/jsx-runtime';

const isOfBrowsers = (name) =>
  name === 'id' ||
  name === 'tabIndex' ||
  name === 'accessibilityState' ||
  name === 'accessibilityValue' ||
  name.startsWith('aria-');

/**
 * React Native's View translates every such prop except `aria-modal`. Without it, VoiceOver reads the content
 * behind an open sheet.
 */
const inWordsOfPhones = (props) =>
  'aria-modal' in props ? { ...props, accessibilityViewIsModal: props['aria-modal'] } : props;

/** `jsx` is faster because it doesn't copy the props, but in development it warns about every view that has a key. */
const draw = __DEV__ ? createElement : jsx;

const View = (props) => {
  'use no memo';
  if (use(TextAncestorContext)) return drawView(props);
  for (const name in props) if (isOfBrowsers(name)) return drawView(inWordsOfPhones(props));
  return draw(ViewNativeComponent, props);
};
View.displayName = 'View';
export default View;
