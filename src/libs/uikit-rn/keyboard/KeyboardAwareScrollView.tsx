import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView as ScrollViewAboveKeyboard } from '@platform/keyboard';
import type { KeyboardAwareScrollViewProps } from './keyboardAwareProps';

type Native = ComponentProps<typeof ScrollViewAboveKeyboard>;

/** Scrolls the focused field above the keyboard and the bar on it. */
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
      // Room to scroll the last field up. The keyboard's height is there already, the footer takes a part of it.
      extraKeyboardSpace={Math.max(0, aboveKeyboard - footerOffset)}
      ScrollViewComponent={scrollComponent as Native['ScrollViewComponent']}
      onScroll={handleScroll}
      onScrollEndDrag={handleScrollEndDrag}
    />
  );
}
