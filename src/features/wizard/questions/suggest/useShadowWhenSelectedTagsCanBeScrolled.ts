import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { hasScrollReachedBottom } from '@libs/uikit-rn';
import { CONTENT_BOTTOM, TAGS_ROW_GAP } from './selectedArea';

/** The panel casts a shadow on chips that go on under it. */
export function useShadowWhenSelectedTagsCanBeScrolled() {
  const [shadow, setShadow] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShadow(!hasScrollReachedBottom(nativeEvent, CONTENT_BOTTOM + TAGS_ROW_GAP));
  return { onScroll, shadow };
}
