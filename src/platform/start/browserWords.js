// Stands in for what turns the properties of a component into those of an element (see metro.config.cjs). Components
// describe themselves in the words of phones, and browsers take some of these for nonsense.
import describe from 'react-native-web/dist/modules/createDOMProps';

/** Of these one is selected. A button is pressed, and a checkbox is checked. */
const selectable = new Set(['tab', 'option', 'row', 'gridcell', 'treeitem']);

export default function describeForBrowsers(element, ...rest) {
  const { 'aria-selected': isSelected, ...props } = describe(element, ...rest);
  if (isSelected !== undefined) {
    if (selectable.has(props.role)) props['aria-selected'] = isSelected;
    else if (props.role === 'button') props['aria-pressed'] = isSelected;
  }
  // A name is only read for what is something: a picture, in place of all that is drawn in it.
  if (props['aria-label'] && !props.role && (element === 'div' || element === 'span')) props.role = 'img';
  return props;
}
