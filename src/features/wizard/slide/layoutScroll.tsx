import { type ComponentProps, createContext, type RefObject, useContext } from 'react';
import type { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { createMicroBottomSheetScrollableComponent, KeyboardAwareScrollView } from '@libs/uikit-rn';

export const SCROLL_VIEW_PADDINGS = { BOTTOM: 24, HORIZONTAL: 16 } as const;
const SPACE_ABOVE_KEYBOARD = 24;

/** The scroll view of the slide, for questions that scroll it. */
export const LayoutScrollContext = createContext<{ ref: RefObject<ScrollView | null> } | null>(null);

export function useLayoutScrollContext() {
  const context = useContext(LayoutScrollContext);
  if (!context) throw new Error('Context "useLayoutScrollContext" not found');
  return context;
}

const SheetScrollView = createMicroBottomSheetScrollableComponent('ScrollView', Animated.ScrollView);

type LayoutScrollViewProps = Omit<
  ComponentProps<typeof KeyboardAwareScrollView>,
  'handleScroll' | 'handleScrollEndDrag' | 'scrollComponent' | 'keyboardVerticalOffset'
> & {
  onScroll?: ComponentProps<typeof KeyboardAwareScrollView>['handleScroll'];
  onScrollEndDrag?: ComponentProps<typeof KeyboardAwareScrollView>['handleScrollEndDrag'];
};

/** Scrolls a slide in the sheet, and the focused field above the keyboard. */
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
