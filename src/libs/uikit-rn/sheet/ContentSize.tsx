import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';

type ContentSizeProps = { contentHeight: SharedValue<number>; handleHeight?: SharedValue<number> };

/** Tells the sheet around it the height of its content, and the caller the height of the handle. */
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
    // Negative until it is measured.
    (height) => handleHeight?.set(Math.max(0, height)),
  );
  return null;
}
