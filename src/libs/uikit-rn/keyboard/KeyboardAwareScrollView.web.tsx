import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';
import type { KeyboardAwareScrollViewProps } from './keyboardAwareProps';

/** A browser scrolls a focused field into view by itself. */
export function KeyboardAwareScrollView({
  footerOffset: _footerOffset,
  keyboardBarOffset: _keyboardBarOffset,
  keyboardVerticalOffset: _keyboardVerticalOffset,
  scrollComponent: ScrollComponent = Animated.ScrollView as ComponentType<KeyboardAwareScrollViewProps>,
  handleScroll,
  handleScrollEndDrag,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollComponent {...props} onScroll={handleScroll} onScrollEndDrag={handleScrollEndDrag} />;
}
