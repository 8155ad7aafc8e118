import { memo } from 'react';
import { View } from 'react-native';
import { TryAgain } from '@libs/uikit-rn';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn/theme';

/** Shown instead of a stack when one of its screens has crashed. */
export const DefaultErrorFullScreen = memo(function DefaultErrorFullScreen({
  resetApp,
}: {
  resetApp: () => void;
}) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.screen}>
      <TryAgain
        image="dog"
        helpText="Проверьте соединение с интернетом и попробуйте ещё раз"
        button={{ color: 'g500', size: 's' }}
        onPress={resetApp}
      />
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, height: '100%', alignItems: 'center', backgroundColor: colors.g100 },
}));
