import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BottomSheetWrapper } from './BottomSheetWrapper';
import { useBottomSheetDynamicSnapPoints } from './useBottomSheetDynamicSnapPoints';

type ContentSheetProps = Omit<
  ComponentProps<typeof BottomSheetWrapper>,
  'children' | 'snapPoints' | 'contentHeight' | 'handleHeight'
> & { children: ReactNode; contentStyle?: StyleProp<ViewStyle> };

/** The kit's sheet, as high as its content. */
export function ContentSheet({ children, contentStyle, ...props }: ContentSheetProps) {
  const { animatedContentHeight, handleContentLayout } = useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);
  return (
    <BottomSheetWrapper {...props} contentHeight={animatedContentHeight}>
      <View style={contentStyle} onLayout={handleContentLayout}>
        {children}
      </View>
    </BottomSheetWrapper>
  );
}
