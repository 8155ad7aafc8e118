import { useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaViewHeaderHeight } from '@libs/navigation';
import { useTheme, useWindowInsets } from '@libs/uikit-rn';
import {
  containerHeightWithoutHeader,
  expectedHeaderHeight,
  scrollListTopOffset,
  totalHeight,
} from './screenLayout';

type RenderOptions = {
  titleHeight?: number;
  /** The content rises from below once the screen has opened. */
  isWithRaiseBottomSheetAnimation: boolean;
  isSharedAnimationComplete: boolean;
};

/**
 * The layout of an order's screen. All its numbers are on the UI thread, where the header, content and background
 * follow them.
 */
export function useOrderScreenRenderCalc({
  titleHeight,
  isWithRaiseBottomSheetAnimation,
  isSharedAnimationComplete,
}: RenderOptions) {
  const window = useWindowDimensions();
  const { top } = useWindowInsets();
  const safeHeader = useSafeAreaViewHeaderHeight();
  const { fonts } = useTheme();
  const [raise] = useState(isWithRaiseBottomSheetAnimation ? window.height : 0);

  const containerHeight = useSharedValue(0);
  const scrollOffset = useSharedValue(0);
  const contentSizeHeight = useSharedValue(0);
  const prigsTitleHeight = useSharedValue(fonts.HeadingS.lineHeight);
  const mainTitleHeight = useSharedValue(titleHeight ?? 0);
  const headerHeight = useSharedValue(expectedHeaderHeight(titleHeight, safeHeader.height));
  const bottomSheetTranslateY = useSharedValue(raise);
  const [isRepliesAppearanceAnimationFinished, setIsRepliesAnimationFinished] = useState(false);

  const listTop = useDerivedValue(() => scrollListTopOffset({ headerHeight: headerHeight.get(), raise }));
  const total = useDerivedValue(() =>
    totalHeight({ headerHeight: headerHeight.get(), raise }, bottomSheetTranslateY.get()),
  );
  const withoutHeader = useDerivedValue(() =>
    containerHeightWithoutHeader(
      { headerHeight: headerHeight.get(), raise },
      containerHeight.get(),
      window.height + top,
    ),
  );
  const isNavigationAnimationFinished = !isWithRaiseBottomSheetAnimation || isSharedAnimationComplete;

  return useMemo(
    () => ({
      containerHeight,
      scrollOffset,
      contentSizeHeight,
      prigsTitleHeight,
      mainTitleHeight,
      headerHeight,
      bottomSheetTranslateY,
      scrollListTopOffset: listTop,
      totalHeight: total,
      containerHeightWithoutHeader: withoutHeader,
      isRepliesAppearanceAnimationFinished,
      setIsRepliesAnimationFinished,
      isNavigationAnimationFinished,
    }),
    [
      containerHeight,
      scrollOffset,
      contentSizeHeight,
      prigsTitleHeight,
      mainTitleHeight,
      headerHeight,
      bottomSheetTranslateY,
      listTop,
      total,
      withoutHeader,
      isRepliesAppearanceAnimationFinished,
      isNavigationAnimationFinished,
    ],
  );
}

export type OrderScreenRenderValues = ReturnType<typeof useOrderScreenRenderCalc>;
