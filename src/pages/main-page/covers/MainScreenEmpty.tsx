import { View } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { useEmptyAnimation } from '../useEmptyAnimation';
import { ContentSkeleton } from './ContentSkeleton';

/** Covers the list below its header until the first rows have loaded. */
export function MainScreenEmpty() {
  const styles = useStyleSheet(sheet);
  const { visible, isError, skeletonHeightStyles } = useEmptyAnimation();
  if (!visible || isError) return null;
  return (
    <View style={[styles.cover, skeletonHeightStyles]}>
      <ContentSkeleton />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  cover: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    zIndex: 1,
    overflow: 'hidden',
    backgroundColor: colors.g100,
  },
}));
