import { View } from 'react-native';
import { createStyleSheet, Loader, useStyleSheet } from '@libs/uikit-rn';
import { useInitialDeeplinkContext } from './InitialDeeplinkProvider';
import { useDeeplinkEffect } from './useDeeplinkEffect';

/** Follows an external link. Covers the screen while the server resolves it. */
export const FollowedLink = () => useInitialDeeplinkContext().initialDeeplink !== null && <Following />;

function Following() {
  const styles = useStyleSheet(sheet);
  const { isDeeplinkProcessing } = useDeeplinkEffect();
  if (!isDeeplinkProcessing) return null;
  return (
    <View style={styles.cover}>
      <Loader color="g500" />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  cover: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.g100,
  },
}));
