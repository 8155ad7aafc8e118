import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = Omit<ScrollViewProps, 'onScroll' | 'onScrollEndDrag'> & {
  ref?: Ref<ScrollView>;
  children?: ReactNode;
  /** The height of what stands below the scroll view and is covered by the keyboard with it. */
  footerOffset?: number;
  /** The height of a bar that lies on the keyboard and is no part of it. */
  keyboardBarOffset?: number;
  /** Between the focused field and what covers the screen below it. */
  keyboardVerticalOffset?: number;
  /** Scrolls in place of the plain scroll view. It must be an animated one. */
  scrollComponent?: ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
  handleScroll?: ScrollViewProps['onScroll'];
  handleScrollEndDrag?: ScrollViewProps['onScrollEndDrag'];
};
