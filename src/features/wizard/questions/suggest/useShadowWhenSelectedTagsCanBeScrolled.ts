import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { hasScrollReachedBottom } from '@libs/uikit-rn';
import { CONTENT_BOTTOM, TAGS_ROW_GAP } from './selectedArea';

/** Adds a shadow to the panel if more chips continue below it. */
export function useShadowWhenSelectedTagsCanBeScrolled() {
  const [shadow, setShadow] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShadow(!hasScrollReachedBottom(nativeEvent, CONTENT_BOTTOM + TAGS_ROW_GAP));
  return { onScroll, shadow };
}
