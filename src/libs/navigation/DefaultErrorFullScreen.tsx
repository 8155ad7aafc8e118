import { memo } from 'react';
import { View } from 'react-native';
import { Button, UnknownError } from '@libs/uikit-rn';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn/theme';

/** Replaces a stack in which a screen has crashed. */
export const DefaultErrorFullScreen = memo(function DefaultErrorFullScreen({
  resetApp,
}: {
  resetApp: () => void;
}) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.screen}>
      <UnknownError helpText="Проверьте соединение с интернетом и попробуйте ещё раз" image="dog">
        <Button color="g500" size="s" onPress={resetApp}>
          Попробовать еще раз
        </Button>
      </UnknownError>
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, height: '100%', alignItems: 'center', backgroundColor: colors.g100 },
}));
