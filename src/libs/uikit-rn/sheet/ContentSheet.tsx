import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BottomSheetWrapper } from './BottomSheetWrapper';
import { BottomSheetScrollView } from './scrollables';
import { useBottomSheetDynamicSnapPoints } from './useBottomSheetDynamicSnapPoints';

type ContentSheetProps = Omit<
  ComponentProps<typeof BottomSheetWrapper>,
  'children' | 'snapPoints' | 'contentHeight' | 'handleHeight'
> & {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Set this if the content may be higher than the screen. */
  isScrollable?: boolean;
};

/** The kit's sheet, as high as its content. */
export function ContentSheet({ children, contentStyle, isScrollable = false, ...props }: ContentSheetProps) {
  const { animatedContentHeight, handleContentLayout } = useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);
  const content = (
    <View style={contentStyle} onLayout={handleContentLayout}>
      {children}
    </View>
  );
  return (
    <BottomSheetWrapper {...props} contentHeight={animatedContentHeight}>
      {isScrollable ? <BottomSheetScrollView>{content}</BottomSheetScrollView> : content}
    </BottomSheetWrapper>
  );
}
