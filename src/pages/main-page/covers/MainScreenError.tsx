import Animated from 'react-native-reanimated';
import { Button, createStyleSheet, UnknownError, useStyleSheet } from '@libs/uikit-rn';
import { useEmptyAnimation } from '../useEmptyAnimation';

/** Covers the whole screen if the blocks failed to load. */
export function MainScreenError() {
  const styles = useStyleSheet(sheet);
  const { visible, isError, errorStyle, handleRefetch } = useEmptyAnimation();
  if (!visible || !isError) return null;
  return (
    <Animated.View style={[styles.cover, errorStyle]}>
      <UnknownError style={styles.error}>
        <Button color="g200" onPress={handleRefetch}>
          Перезагрузить
        </Button>
      </UnknownError>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    zIndex: 1,
    backgroundColor: colors.g100,
  },
  error: { marginVertical: 100, marginHorizontal: spaces[5] },
}));
