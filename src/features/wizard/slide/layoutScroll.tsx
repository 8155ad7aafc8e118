import { type ComponentProps, createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';
import { createMicroBottomSheetScrollableComponent, KeyboardAwareScrollView } from '@libs/uikit-rn';

export const SCROLL_VIEW_PADDINGS = { BOTTOM: 24, HORIZONTAL: 16 } as const;
const SPACE_ABOVE_KEYBOARD = 24;

/** The slide's scroll view, for questions that scroll it. */
export const LayoutScrollContext = createContext<{ ref: RefObject<ScrollView | null> } | null>(null);

export const useLayoutScrollContext = () =>
  useRequired(LayoutScrollContext, 'Context "useLayoutScrollContext" not found');

/** Leaves room for the title, which covers the top of the questions. */
const SPACE_ABOVE_FIELD = 72;
// React Native also has these functions, although its types don't include them.
const topOf = (view: unknown) => (view as Element).getBoundingClientRect().top;
const contentOf = (scroller: unknown) => (scroller as { getInnerViewRef: () => unknown }).getInnerViewRef();

/** Scrolls down as far as possible while keeping the field visible, so that the text below it can be seen too. */
export function scrollBelowField(scroller: ScrollView | null | undefined, field: View | null): void {
  if (!scroller || !field) return;
  const y = topOf(field) - topOf(contentOf(scroller)) - SPACE_ABOVE_FIELD;
  scroller.scrollTo({ y: Math.max(0, y), animated: true });
}

const SheetScrollView = createMicroBottomSheetScrollableComponent('ScrollView', Animated.ScrollView);

type LayoutScrollViewProps = Omit<
  ComponentProps<typeof KeyboardAwareScrollView>,
  'handleScroll' | 'handleScrollEndDrag' | 'scrollComponent' | 'keyboardVerticalOffset'
> & {
  onScroll?: ComponentProps<typeof KeyboardAwareScrollView>['handleScroll'];
  onScrollEndDrag?: ComponentProps<typeof KeyboardAwareScrollView>['handleScrollEndDrag'];
};

/** Scrolls a slide inside the sheet, and keeps the focused field above the keyboard. */
export function LayoutScrollView({
  onScroll,
  onScrollEndDrag,
  style,
  contentContainerStyle,
  ...props
}: LayoutScrollViewProps) {
  return (
    <KeyboardAwareScrollView
      scrollEventThrottle={30}
      {...props}
      keyboardVerticalOffset={SPACE_ABOVE_KEYBOARD}
      handleScroll={onScroll}
      handleScrollEndDrag={onScrollEndDrag}
      scrollComponent={SheetScrollView}
      style={[{ flex: 1 }, style]}
      contentContainerStyle={[
        { paddingBottom: SCROLL_VIEW_PADDINGS.BOTTOM, paddingHorizontal: SCROLL_VIEW_PADDINGS.HORIZONTAL },
        contentContainerStyle,
      ]}
    />
  );
}
