import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView as ScrollViewAboveKeyboard } from '@platform/keyboard';
import type { KeyboardAwareScrollViewProps } from './keyboardAwareProps';

type Native = ComponentProps<typeof ScrollViewAboveKeyboard>;

/** Scrolls the focused field above the keyboard and its bar. */
export function KeyboardAwareScrollView({
  ref,
  footerOffset = 0,
  keyboardBarOffset = 0,
  keyboardVerticalOffset = 0,
  scrollComponent,
  handleScroll,
  handleScrollEndDrag,
  ...props
}: KeyboardAwareScrollViewProps) {
  const aboveKeyboard = keyboardBarOffset + keyboardVerticalOffset;
  return (
    <ScrollViewAboveKeyboard
      {...props}
      ref={ref as Native['ref']}
      bottomOffset={aboveKeyboard}
      // Space for scrolling up the last field. The library adds the height of the keyboard, which includes the
      // footer.
      extraKeyboardSpace={Math.max(0, aboveKeyboard - footerOffset)}
      ScrollViewComponent={scrollComponent as Native['ScrollViewComponent']}
      onScroll={handleScroll}
      onScrollEndDrag={handleScrollEndDrag}
    />
  );
}
