import { useEffect } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { getLayoutHeight } from '@libs/uikit-rn';

/**
 * The scroll offset of a list. On some phones, a list bounces beyond its end, which must not move anything else.
 * While there is no list, the header is expanded.
 */
export function useListScroll(hasList: boolean) {
  const swinging = useSharedValue(0);
  const scrollOffset = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const listHeight = useSharedValue(0);
  useAnimatedReaction(
    () => swinging.get(),
    (offset) => {
      if (offset < contentHeight.get() - listHeight.get()) scrollOffset.set(offset);
    },
  );
  useEffect(() => {
    if (hasList) return;
    swinging.set(0);
    scrollOffset.set(0);
  }, [hasList, swinging, scrollOffset]);
  return {
    scrollOffset,
    listHeight,
    listProps: {
      sharedValues: { scrollOffset: swinging },
      onContentSizeChange: (_width: number, height: number) => contentHeight.set(height),
      onLayout: (event: Parameters<typeof getLayoutHeight>[0]) => listHeight.set(getLayoutHeight(event)),
    },
  };
}
