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
 * behind an open sheet. It also leaves out a view that draws nothing, even if screen readers need it for its name or
 * its announcements.
 */
function inWordsOfPhones(props) {
  const { 'aria-label': label, 'aria-live': live, 'aria-modal': isModal } = props;
  if (!label && !live && isModal === undefined) return props;
  return { collapsable: !label && !live, ...props, accessibilityViewIsModal: isModal };
}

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
