import { memo } from 'react';
import { View } from 'react-native';
import { Button, TOKENS, UnknownError } from '@libs/uikit-rn';

/** Takes the place of a stack in which a screen has failed. */
export const DefaultErrorFullScreen = memo(function DefaultErrorFullScreen({
  resetApp,
}: {
  resetApp: () => void;
}) {
  return (
    <View style={{ flex: 1, height: '100%', alignItems: 'center', backgroundColor: TOKENS.colors.g100 }}>
      <UnknownError
        title="У нас что-то сломалось"
        helpText="Проверьте соединение с интернетом и попробуйте ещё раз"
        image="dog"
      >
        <Button color="g500" size="s" onPress={resetApp}>
          Попробовать еще раз
        </Button>
      </UnknownError>
    </View>
  );
});
