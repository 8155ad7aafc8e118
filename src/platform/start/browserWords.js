// Replaces the module that converts a component's props into those of an element (see metro.config.cjs). Our
// components describe themselves as they would on phones, and some of that is invalid in a browser.
import describe from 'react-native-web/dist/modules/createDOMProps';

/** In these roles an element is "selected". A button is "pressed", and a checkbox is "checked". */
const selectable = new Set(['tab', 'option', 'row', 'gridcell', 'treeitem']);

export default function describeForBrowsers(element, ...rest) {
  const { 'aria-selected': isSelected, ...props } = describe(element, ...rest);
  if (isSelected !== undefined) {
    if (selectable.has(props.role)) props['aria-selected'] = isSelected;
    else if (props.role === 'button') props['aria-pressed'] = isSelected;
  }
  // Screen readers only read the name of an element that has a role. As a picture, it is read instead of its
  // content.
  if (props['aria-label'] && !props.role && (element === 'div' || element === 'span')) props.role = 'img';
  return props;
}
