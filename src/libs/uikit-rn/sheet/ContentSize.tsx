import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';

type ContentSizeProps = { contentHeight: SharedValue<number>; handleHeight?: SharedValue<number> };

/** Reports the height of the content to the surrounding sheet, and the height of the handle to the caller. */
export function ContentSize({ contentHeight, handleHeight }: ContentSizeProps) {
  const { animatedLayoutState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => contentHeight.get(),
    (height) => {
      if (height === 0) return;
      animatedLayoutState.modify((layout) => {
        'worklet';
        layout.contentHeight = height;
        return layout;
      });
    },
  );
  useAnimatedReaction(
    () => animatedLayoutState.get().handleHeight,
    // Negative until it has been measured.
    (height) => handleHeight?.set(Math.max(0, height)),
  );
  return null;
}
