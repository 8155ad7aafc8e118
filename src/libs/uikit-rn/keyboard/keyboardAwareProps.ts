import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { ScrollEvent } from 'react-native-reanimated';

export type KeyboardAwareScrollViewProps = Omit<ScrollViewProps, 'onScroll' | 'onScrollEndDrag'> & {
  ref?: Ref<ScrollView>;
  children?: ReactNode;
  /** The height of the content below the scroll view, which the keyboard also covers. */
  footerOffset?: number;
  /** The height of the app's own bar above the keyboard. */
  keyboardBarOffset?: number;
  /** The space between the focused field and whatever covers the screen below it. */
  keyboardVerticalOffset?: number;
  /** Replaces the plain scroll view. It must be an animated component. */
  scrollComponent?: ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
  /** Runs on the UI thread for each scroll event. Requires a `scrollComponent` created for a micro sheet. */
  onScrollWorklet?: (event: ScrollEvent) => void;
  handleScroll?: ScrollViewProps['onScroll'];
  handleScrollEndDrag?: ScrollViewProps['onScrollEndDrag'];
};
